/*
 * Picks a parser by asset type and runs it over the bytes of the address's .bin file, or returns
 * null when no file is found. Call Read only for types that Reads accepts: the table has no parser
 * for others.
 */
namespace MapRoom.World;

/// <summary>Reads the binary files that the map baker writes.</summary>
public sealed class BakedMapAssets(ContentFolder content) : IAssetSource
{
    private static readonly Dictionary<Type, Func<ArrayReader, object>> Readers = new()
    {
        [typeof(MapData)] = MapData.Read,
        [typeof(MapShapes)] = MapShapes.Read,
        [typeof(MapCoast)] = MapCoast.Read,
    };

    public bool Reads(Type type) => Readers.ContainsKey(type);

    public object? Read(string address, Type type) =>
        content.Find(address, ".bin") is { } file ? Readers[type](new ArrayReader(File.ReadAllBytes(file))) : null;
}
