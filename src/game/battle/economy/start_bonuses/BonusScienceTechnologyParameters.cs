using System.Text.Json.Serialization;

namespace MapRoom.Economy;

/// <summary>The tree is "Military", "NonMilitary" or the name of one tree.</summary>
public sealed record BonusScienceTechnologyParameters([property: JsonPropertyName("tree")] string scienceTree);
