using MapRoom.Meta;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>One scenario with its map and what it says of the map's provinces.</summary>
public sealed record Scenario(ScenarioParameters Parameters, BakedMap Map, ScenarioMapParameters Provinces)
{
    public string Id => Parameters.scenarioId;

    /// <summary>Where its provinces are described.</summary>
    public string Address => AddressOf(Id);

    public static string AddressOf(string id) => $"configs/scenario_{id.ToLowerInvariant()}";
}
