namespace MapRoom.Economy;

public sealed class BattleReinforcementsButton : UserTurnButton;
