namespace MapRoom.Economy;

/// <summary>The trees of one set of troops, in the order in which they are shown and saved.</summary>
public sealed record ScienceUnionParameters(TroopsSetType union, ScienceTreeParameters[] trees);
