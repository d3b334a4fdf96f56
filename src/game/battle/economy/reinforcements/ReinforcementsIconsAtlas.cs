namespace MapRoom.Economy;

/// <summary>
/// The assets "configs/reinforcements_atlas_" + troops: for each unit type, in the order of their numbers, one picture for each
/// level from the first. Higher levels show the last one.
/// </summary>
public sealed record ReinforcementsIconsAtlas(string[][] smallIcons, string[][] bigIcons)
{
    public string GetSmallIcon(TroopsUnitType unitType, int unitLevel) => GetIcon(smallIcons[(int)unitType], unitLevel);

    public string GetBigIcon(TroopsUnitType unitType, int unitLevel) => GetIcon(bigIcons[(int)unitType], unitLevel);

    private static string GetIcon(string[] levels, int unitLevel) => levels[Math.Clamp(unitLevel - 1, 0, levels.Length - 1)];
}
