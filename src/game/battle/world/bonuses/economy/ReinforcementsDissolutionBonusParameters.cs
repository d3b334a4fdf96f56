namespace MapRoom.World;

internal sealed record ReinforcementsDissolutionBonusParameters(TroopsBranch branch) : IReinforcementsDissolutionBonusParameters;
