using System.Text.Json.Serialization;

namespace MapRoom.Economy;

public sealed record MilitaryTechnologyParameters(
    [property: JsonPropertyName("unit_types")] TroopsUnitType[] unitTypes,
    [property: JsonPropertyName("parameter")] TroopsParameters[]? parameters = null,
    int amount = 0,
    [property: JsonPropertyName("level_up")] bool isLevelUp = false);
