using System.Text.Json.Serialization;

namespace MapRoom.Hud;

/// <summary>
/// Lengths are pixels at 100 %, to the right and upwards. Each edge of the frame is offset from that edge of the element, so x and y
/// do not move it. The pointer points down until it is turned, counter-clockwise.
/// </summary>
public sealed record GuiElementHighlightSettings(
    [property: JsonPropertyName("highlight_shape")] TutorialGuiElementHighlightShape shape,
    [property: JsonPropertyName("element_path")] string elementPath = "",
    [property: JsonPropertyName("highlight_shape_x")] float x = 0,
    [property: JsonPropertyName("highlight_shape_y")] float y = 0,
    [property: JsonPropertyName("highlight_shape_left")] float left = -8,
    [property: JsonPropertyName("highlight_shape_bottom")] float bottom = -8,
    [property: JsonPropertyName("highlight_shape_right")] float right = 8,
    [property: JsonPropertyName("highlight_shape_top")] float top = 8,
    [property: JsonPropertyName("show_pointer")] bool showPointer = false,
    [property: JsonPropertyName("pointer_rotation")] float pointerRotation = 0,
    [property: JsonPropertyName("pointer_offset_x")] float pointerOffsetX = 0,
    [property: JsonPropertyName("pointer_offset_y")] float pointerOffsetY = 0,
    [property: JsonPropertyName("pointer_anchor")] ScreenAnchor pointerAnchor = ScreenAnchor.UpperCenter);
