namespace MapRoom.Economy;

/// <summary>
/// The assets "configs/reinforcements_atlas_" + troops: for each unit type, in the order of their numbers, one picture for each
/// level from the first. Higher levels show the last one.
/// </summary>
public sealed record ReinforcementsIconsAtlas(string[][] smallIcons, string[][] bigIcons);
