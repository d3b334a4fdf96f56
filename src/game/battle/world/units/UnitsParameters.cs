namespace MapRoom.World;

/// <summary>"configs/units". Levels start at 1, the first entry of both lists.</summary>
public sealed record UnitsParameters(UnitTypeSettings[] units, float[] unitLevelsStrengthMods, float[] unitLevelsExpMods);
