namespace MapRoom.Diplomacy;

/// <summary>The asset "configs/diplomacy_points".</summary>
public sealed record DiplomacyPointsConfig(PairDiplomacyPointsParameters[] parameters);
