/*
 * Turns the unit configuration into one TroopsUnitModels: Read loads the config and palette first,
 * then builds a template for each figure name in parallel.
 */
using System.Collections.Concurrent;

namespace MapRoom.BattleView;

/// <summary>Reads all figures at once, on several threads: one after the other they would hold up the opening of a battle.</summary>
public sealed class TroopsUnitModelsAssets(ContentFolder content) : IAssetSource
{
    public const string Address = "models/units";

    public bool Reads(Type type) => type == typeof(TroopsUnitModels);

    public object? Read(string address, Type type)
    {
        // Null tells the caller that this source has no such asset; a missing figure file is not
        // handled this way.
        if (content.Find(address, ".json") is not { } file)
            return null;
        var config = Json.Read<UnitsBattleViewIconsConfig>(file, address);
        var palette = Json.Read<ModelsPalette>(content, "models/palette");
        // The loop bodies write from several threads, which a plain Dictionary does not allow.
        var templates = new ConcurrentDictionary<string, TroopsUnitTemplate>();
        Parallel.ForEach(config.sets.Values.SelectMany(types => types.Values).SelectMany(names => names), name =>
        {
            var model = Json.Read<TroopsUnitModelFile>(content, $"{address}/{name}");
            var colours = palette.GetColours(model.set, model.type);
            // Settings follow the type in the figure's own file, not the config key that listed
            // it.
            templates[name] = new TroopsUnitTemplate(model, config.types[model.type], config.flight, colours);
        });
        return new TroopsUnitModels(config, templates);
    }
}
