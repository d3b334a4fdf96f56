namespace MapRoom.Engine.Assets;

/// <summary>A reference-counted handle to one asset.</summary>
public sealed class AssetLoad
{
    private readonly SharedAsset _shared;

    internal AssetLoad(SharedAsset shared)
    {
        _shared = shared;
        shared.Users++;
    }

    /// <summary>Raised on the main thread, never inside the call that started the load.</summary>
    public event Action? Completed;

    public string Address => _shared.Address;

    public bool IsDone { get; private set; }

    public bool IsReleased { get; private set; }

    /// <summary>Null before the end, and after it when the asset is missing or broken.</summary>
    public object? Asset => IsDone ? _shared.Reading.Result : null;

    /// <summary>False when it was released before.</summary>
    public bool Release()
    {
        if (IsReleased)
            return false;
        IsReleased = true;
        _shared.Users--;
        return true;
    }

    internal Task Reading => _shared.Reading;

    internal void Complete()
    {
        IsDone = true;
        if (!IsReleased)
            Completed?.Invoke();
    }
}
