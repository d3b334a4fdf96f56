namespace MapRoom.Diplomacy;

/// <summary>Who is allied, at war and in truce when a scenario begins.</summary>
public sealed record StartCountriesRelationsConfig(
    IReadOnlyList<AllianceParameters> alliances, IReadOnlyList<WarParameters> wars, IReadOnlyList<TruceParameters> truces);
