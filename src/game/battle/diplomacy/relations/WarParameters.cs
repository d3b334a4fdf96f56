namespace MapRoom.Diplomacy;

/// <summary>A war between two entries of the list of alliances.</summary>
public sealed record WarParameters(int alliace1Index, int alliace2Index);
