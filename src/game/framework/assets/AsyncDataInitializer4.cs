namespace MapRoom.Framework;

/// <summary>A loader that receives four services for its loading.</summary>
public abstract class AsyncDataInitializer<TParam1, TParam2, TParam3, TParam4>
    : BaseObject, IAsyncDataInitializer<TParam1, TParam2, TParam3, TParam4>
{
    [Inject]
    public void RegisterAsyncLoadedData(TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4, IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData(param1, param2, param3, param4)));

    public abstract IEnumerator LoadData(TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4);
}
