namespace MapRoom.Engine.Assets;

/// <summary>Reads assets of one or more types from the content folder. Called on a background thread.</summary>
public interface IAssetSource
{
    /// <summary>True for a source without state: its assets are read in parallel, beside the chain of all other reads.</summary>
    bool IsThreadSafe => false;

    bool Reads(Type type);

    /// <summary>The asset, or null when the address is not this source's. Bad content throws with file and field.</summary>
    object? Read(string address, Type type);
}
