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
