/*
 * Puts together a MapPictureData from a baked binary file, the map's province data and JSON files
 * of scenery and decals. Scenery and decals load on other threads while the arrays are decoded,
 * and their results are awaited only when the record is built. The binary file is read strictly
 * from front to back, so the order of the reads is part of its format.
 */
using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Reads the baked pictures of maps with the scenery that stands on them.</summary>
public sealed class MapPictureAssets(ContentFolder content) : IAssetSource
{
    private const int PaperHeight = 1280, PaperColourHeight = 640, CoastHeight = 1280;

    private sealed record Palette(Dictionary<TroopsSetType, Dictionary<string, string>> sets, Dictionary<string, string> scenery);

    public bool Reads(Type type) => type == typeof(MapPictureData);

    public object? Read(string address, Type type)
    {
        if (content.Find(address, ".bin") is not { } file)
            return null;
        // The map's name is the last segment but one: "map/europe/picture" gives "europe".
        var map = address.Split('/')[^2];
        var scenery = Task.Run(() => ReadModels("models/scenery/"));
        var decals = Task.Run(() => ReadDecals($"configs/map/{map}/decals_layout"));
        return Read(new ArrayReader(File.ReadAllBytes(file)), MapDataAssets.Read(content.Get($"map/{map}/provinces", ".bin")), scenery, decals);
    }

    /// <summary>The arrays stand in the order in which the baker writes them.</summary>
    private MapPictureData Read(ArrayReader arrays, MapData map,
        System.Threading.Tasks.Task<IReadOnlyDictionary<string, SolidModel>> scenery, System.Threading.Tasks.Task<SceneryDecal[]> decals)
    {
        var borders = ReadLines(arrays, map.general);
        // Each two numbers form one border's right and left side: 3, 7, 7, 0 become (3, 7) and (7,
        // 0).
        var sides = arrays.Next<int>().Chunk(2).Select(pair => (pair[0], pair[1])).ToArray();
        var rivers = ReadLines(arrays, map.general);
        // C# evaluates a tuple from left to right, so all skirts are read before the fills;
        // swapping the two would mix them up.
        var (skirts, fills) = (ReadLines(arrays, map.general), ReadLines(arrays, map.general));
        var (coast, colours, light) = (arrays.Next<byte>(), arrays.Next<byte>(), arrays.Next<byte>());
        // The coast unpacks on another thread while this one unpacks the paper.
        var unpacked = Task.Run(() => PackedRows.Unpack(coast, MapPictureData.CoastWidth, CoastHeight));
        // The three colour channels stand below each other, which makes 3 * 640 = 1920 rows.
        var paper = new PaperPicture(
            PackedRows.Unpack(colours, PaperPicture.ColourWidth, 3 * PaperColourHeight), PackedRows.Unpack(light, PaperPicture.LightWidth, PaperHeight));
        // Position i must mean the same province in the map data, the skirts and the fills. The
        // sea depths are the last array and are read here, after all others.
        return new MapPictureData(map.terrain, borders, sides, rivers, [.. fills.Select((fill, i) => Describe(map.provinces.GetProvinceDataAt(i), skirts[i], fill))],
            paper, unpacked.Result, arrays.Next<byte>(), scenery.Result, ReadModels("models/bases/"), decals.Result);
    }

    private static ProvinceFill Describe(ProvinceData province, Vector2[] skirt, Vector2[] fill) =>
        new(province.provinceId, !province.provinceOcean, skirt, fill);

    /// <summary>From map pixels to places of the ground.</summary>
    private static Vector2[][] ReadLines(ArrayReader arrays, IMapGeneralConfig map)
    {
        var lines = arrays.NextRows<Vector2>();
        // The points are converted in place, in the arrays that the reader returned.
        foreach (var line in lines)
            for (var i = 0; i < line.Length; i++)
                line[i] = map.ToGround(line[i]);
        return lines;
    }

    /// <summary>
    /// Files are parsed in parallel and keyed by the name inside them, not by their address; two
    /// files with the same name make ToDictionary throw. The address ending in "/list" is left out,
    /// as it is not read as a model.
    /// </summary>
    private IReadOnlyDictionary<string, SolidModel> ReadModels(string folder)
    {
        var palette = Json.Read<Palette>(content.Get("models/palette", ".json"), "models/palette").scenery;
        return content.List(folder, ".json")
            .Where(address => !address.EndsWith("/list", StringComparison.Ordinal))
            .AsParallel()
            .Select(address => Json.Read<SceneryModelFile>(content.Get(address, ".json"), address))
            .ToDictionary(file => file.name, file => new SolidModel(file.parts, file.scale, palette));
    }

    /// <summary>
    /// The ground takes x and z of a decal's position; its height is dropped. The turn about the y
    /// axis changes its sign, and the x scale alone gives the size. Decals without a template name
    /// are skipped.
    /// </summary>
    private SceneryDecal[] ReadDecals(string address)
    {
        var layout = Json.Read<DecalsLayoutParameters>(content.Get(address, ".json"), address);
        return [.. layout.decalSets.SelectMany(set => set.decalLayouts).Where(decal => decal.decalTemplateKeyName != "").Select(decal =>
            new SceneryDecal(decal.decalTemplateKeyName, new Vector2(decal.decalLocalPosition[0], decal.decalLocalPosition[2]), -decal.decalLocalRotation[1], decal.decalLocalScale[0]))];
    }
}
