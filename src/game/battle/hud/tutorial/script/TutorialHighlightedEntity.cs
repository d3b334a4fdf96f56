using System.Text.Json.Serialization;

namespace MapRoom.Hud;

/// <summary>One thing that a step points at. The keys of its settings depend on the target.</summary>
public sealed record TutorialHighlightedEntity(
    TutorialHighlightTarget target, [property: JsonConverter(typeof(RawJsonConverter))] string settings);
