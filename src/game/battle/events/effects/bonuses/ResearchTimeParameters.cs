using System.Text.Json.Serialization;

namespace MapRoom.Events;

/// <summary>Without trees it holds for all.</summary>
public sealed record ResearchTimeParameters([property: JsonPropertyName("percent")] int turns, ScienceTreeType[]? tree = null);
