using MapRoom.Hud;

namespace MapRoom.Economy;

public sealed class BattleScienceButton : UserTurnButton;
