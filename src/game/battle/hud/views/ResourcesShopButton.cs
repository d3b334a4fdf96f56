namespace MapRoom.Hud;

public sealed class ResourcesShopButton : UserTurnButton;
