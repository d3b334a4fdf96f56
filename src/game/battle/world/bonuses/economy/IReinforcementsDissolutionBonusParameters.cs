namespace MapRoom.World;

public interface IReinforcementsDissolutionBonusParameters
{
    TroopsBranch branch { get; }
}
