using System.Text.Json.Serialization;

namespace MapRoom.Economy;

/// <summary>The discount is in percent.</summary>
public sealed record DecreaseHirePriceParameters(
    [property: JsonPropertyName("type")] string troopsType,
    [property: JsonPropertyName("amount")] float discount = 0);
