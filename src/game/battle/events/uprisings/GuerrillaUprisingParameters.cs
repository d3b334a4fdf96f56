using System.Text.Json.Serialization;

namespace MapRoom.Events;

/// <summary>So many units of one type rise in each of the effect's provinces.</summary>
public sealed record GuerrillaUprisingParameters([property: JsonPropertyName("type")] TroopsUnitType unitsType, int amount);
