namespace MapRoom.BattleView;

/// <summary>Reads all scenery at once, on several threads.</summary>
public sealed class SceneryModelsAssets(ContentFolder content) : IAssetSource
{
    public const string Address = "models/palette";

    public bool Reads(Type type) => type == typeof(SceneryModels);

    public object? Read(string address, Type type)
    {
        if (content.Find(address, ".json") is not { } file)
            return null;
        var palette = Json.Read<ModelsPalette>(file, address).scenery;
        return new SceneryModels(ReadFolder("models/scenery/", palette), ReadFolder("models/bases/", palette));
    }

    private Dictionary<string, SolidModel> ReadFolder(string folder, Dictionary<string, string> palette) => content.List(folder, ".json")
        .AsParallel()
        .Select(address => Json.Read<SceneryModelFile>(content, address))
        .ToDictionary(file => file.name, file => new SolidModel(file.parts, file.scale, palette));
}
