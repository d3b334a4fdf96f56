namespace MapRoom.Framework;

internal sealed class AssetEntity<T> : BaseObject, IAssetEntity<T> where T : class
{
    private readonly AssetLoad _operation;

    public AssetEntity(AssetLoad operation)
    {
        _operation = operation;
        operation.Completed += () => OnLoaded?.Invoke(obj);
    }

    public event AssetLoadedDelegate<T>? OnLoaded;

    public T? obj => _operation.Asset as T;

    public object? Current => obj;

    public T Demand() => obj ?? throw new InvalidDataException(_operation.IsDone
        ? $"The {typeof(T).Name} at '{_operation.Address}' is missing or broken. The content check tells why."
        : $"'{_operation.Address}' is read before it has loaded. Yield its load first.");

    public bool MoveNext() => !_operation.IsDone;

    public void Reset()
    {
    }

    public void Release()
    {
        if (!_operation.Release())
            Log.Line("====>Operation invalid.");
    }
}
