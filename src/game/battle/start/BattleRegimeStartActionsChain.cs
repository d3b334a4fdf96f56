namespace MapRoom.World;

/// <summary>What happens once a battle is on the screen.</summary>
public sealed class BattleRegimeStartActionsChain : GameRegimeStartActionsChain;
