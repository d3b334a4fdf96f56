namespace MapRoom.World;

/// <summary>The scenery of a map: trees, rocks, towns and works.</summary>
public sealed record DecalsLayoutParameters(string decalsTemplatesKeyRoot, DecalsSet[] decalSets);
