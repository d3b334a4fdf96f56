namespace MapRoom.Framework;

/// <summary>
/// Base of a service that loads data before its regime runs. It registers itself on injection, so loaders run in creation order, each
/// after its dependencies.
/// </summary>
public abstract class AsyncDataInitializer : BaseObject, IAsyncDataInitializer
{
    [Inject]
    public void RegisterAsyncLoadedData(IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData()));

    public abstract IEnumerator LoadData();
}
