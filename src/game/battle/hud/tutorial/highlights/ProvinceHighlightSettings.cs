using System.Text.Json.Serialization;

namespace MapRoom.Hud;

public sealed record ProvinceHighlightSettings(
    [property: JsonPropertyName("province_id")] int provinceId,
    [property: JsonPropertyName("show_troops_pointer")] bool showTroopsPointer = false,
    [property: JsonPropertyName("show_terrain_highlight")] bool showTerrainHighlight = true,
    [property: JsonPropertyName("terrain_highlight_radius")] float radius = 1.5f,
    [property: JsonPropertyName("terrain_highlight_speed")] float speed = 2);
