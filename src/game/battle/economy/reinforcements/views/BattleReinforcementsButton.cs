using MapRoom.Hud;

namespace MapRoom.Economy;

public sealed class BattleReinforcementsButton : UserTurnButton;
