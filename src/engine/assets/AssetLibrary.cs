using MapRoom.Engine.Logging;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Assets;

/// <summary>
/// Loads assets by address in the background and hands them out in the order in which they were asked for. An
/// asset stays in memory until nobody holds it and <see cref="ReleaseUnused"/> is called.
/// </summary>
/// <param name="blocksOnLoads">
/// Waits for a load instead of letting frames pass. The headless host runs thousands of frames in the time of one
/// load, and a test wants the same frames every time.
/// </param>
public sealed class AssetLibrary(IReadOnlyList<IAssetSource> sources, bool blocksOnLoads) : IUpdatable
{
    private readonly Dictionary<(string, Type), SharedAsset> _assets = [];
    private readonly Queue<AssetLoad> _loads = new();

    /// <summary>Raised with the address of an asset that is missing or broken, after that was logged.</summary>
    public event Action<string>? Failed;

    public AssetLoad Load(string address, Type type)
    {
        if (!_assets.TryGetValue((address, type), out var shared))
            _assets[(address, type)] = shared = new SharedAsset(address, StartReading(address, type));
        var load = new AssetLoad(shared);
        _loads.Enqueue(load);
        return load;
    }

    public void Update(float seconds)
    {
        var count = _loads.Count; // those started by a callback complete in a later frame
        while (count-- > 0 && (blocksOnLoads || _loads.Peek().Reading.IsCompleted))
            Complete(_loads.Dequeue());
    }

    /// <summary>Blocks until the next load completes; false when there is none or the timeout passes.</summary>
    public bool WaitForLoad(TimeSpan longest) =>
        longest > TimeSpan.Zero && _loads.TryPeek(out var load) && load.Reading.Wait(longest);

    /// <summary>Evicts every asset whose reference count is zero.</summary>
    public void ReleaseUnused()
    {
        foreach (var (key, shared) in _assets)
            if (shared.Users == 0 && shared.Reading.IsCompleted)
                Forget(key, shared);
    }

    private void Forget((string, Type) key, SharedAsset shared)
    {
        _assets.Remove(key);
        (shared.Reading.Result as IDisposable)?.Dispose();
    }

    private void Complete(AssetLoad load)
    {
        load.Reading.Wait();
        load.Complete();
        if (load.Asset == null)
            Failed?.Invoke(load.Address);
    }

    private Task<object?> StartReading(string address, Type type) => sources.Any(source => source.Reads(type))
        ? Task.Run(() => Read(address, type))
        : throw new InvalidOperationException($"Nothing reads assets of the type {type.Name} ({address})");

    /// <summary>Several sources may read one type: windows and map objects are both templates.</summary>
    private object? Read(string address, Type type)
    {
        try
        {
            foreach (var source in sources)
                if (source.Reads(type) && source.Read(address, type) is { } asset)
                    return asset;
            Log.Error($"asset not found: {address}");
            return null;
        }
        catch (Exception error)
        {
            Log.Error($"asset {address}", error);
            return null;
        }
    }
}
