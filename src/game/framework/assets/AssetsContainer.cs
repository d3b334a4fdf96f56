namespace MapRoom.Framework;

/// <summary>Each scene has its own, and what is still held when the scene ends is released with it.</summary>
public sealed class AssetsContainer(AssetLibrary library) : BaseObject, IAssetsContainer, IDisposable
{
    private readonly List<AssetLoad> _loads = [];

    public IAssetEntity<T> LoadAssetAsync<T>(string key) where T : class
    {
        _loads.RemoveAll(load => load.IsReleased);
        _loads.Add(library.Load(key, typeof(T)));
        return new AssetEntity<T>(_loads[^1]);
    }

    public void Dispose()
    {
        foreach (var load in _loads)
            load.Release();
        _loads.Clear();
    }
}
