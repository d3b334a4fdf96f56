using System.Text.Json.Serialization;

namespace MapRoom.Events;

/// <summary>Which of a country's offers an effect concerns. What is not given lets all pass.</summary>
public record ReinforcementsEffectParameters
{
    [JsonPropertyName("reinforcements_type")]
    public ReinforcementsType? reinforcementsType { get; init; }

    [JsonPropertyName("troops_types")]
    public TroopsUnitType[]? troopsTypes { get; init; }

    /// <summary>At most so many, by chance.</summary>
    public int? amount { get; init; }
}
