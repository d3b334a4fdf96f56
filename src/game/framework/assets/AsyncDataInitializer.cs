namespace MapRoom.Framework;

/// <summary>
/// Base of a service whose data must be there before its regime runs. It queues itself when the container injects it,
/// so loaders run in the order of creation, each after what it needs.
/// </summary>
public abstract class AsyncDataInitializer : BaseObject, IAsyncDataInitializer
{
    [Inject]
    public void RegisterAsyncLoadedData(IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData()));

    public abstract IEnumerator LoadData();
}
