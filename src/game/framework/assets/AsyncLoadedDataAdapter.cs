namespace MapRoom.Framework;

/// <summary>Carries a loader with the services it was given into the activator's queue.</summary>
public sealed class AsyncLoadedDataAdapter(object initializer, Func<IEnumerator> load) : BaseObject, IAsyncLoadedData
{
    public IEnumerator DoLoad()
    {
        yield return load();
    }

    public override string ToString() => initializer.GetType().Name;
}
