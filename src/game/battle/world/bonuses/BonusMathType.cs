namespace MapRoom.World;

/// <summary>Percent kinds are fractions (0.1 for +10 %), exact ones amounts.</summary>
public enum BonusMathType
{
    BasePercent = 0,
    ModPercent = 1,
    FinalPercent = 2,
    Exact = 3,
}
