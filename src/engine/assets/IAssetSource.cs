namespace MapRoom.Engine.Assets;

/// <summary>Reads assets of one or more types from the content folder. Called on a background thread.</summary>
public interface IAssetSource
{
    bool Reads(Type type);

    /// <summary>The asset, or null when nothing lies at the address. Bad content is an error that names file and field.</summary>
    object? Read(string address, Type type);
}
