namespace MapRoom.Diplomacy;

/// <summary>A war between two entries of the list of alliances.</summary>
/// <param name="hasJustBegun">Whether the scenario starts with the attack of the first alliance.</param>
public sealed record WarParameters(int alliace1Index, int alliace2Index, bool hasJustBegun = false);
