namespace MapRoom.Engine.Assets;

/// <summary>Reads assets of one or more types from the content folder. Called on several background threads at once.</summary>
public interface IAssetSource
{
    bool Reads(Type type);

    /// <summary>The asset, or null when the address is not this source's. Bad content throws with file and field.</summary>
    object? Read(string address, Type type);
}
