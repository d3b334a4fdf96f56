namespace MapRoom.Engine.Assets;

/// <summary>Reads configuration records. It takes every type that no other source has taken.</summary>
public sealed class JsonAssets(ContentFolder content) : IAssetSource
{
    public bool Reads(Type type) => type is { IsClass: true, IsAbstract: false, IsArray: false };

    public object? Read(string address, Type type) =>
        content.Find(address, ".json") is { } file ? Json.Read(file, address, type) : null;
}
