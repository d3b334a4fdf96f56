namespace MapRoom.Framework;

/// <summary>A loader that receives five services for its loading.</summary>
public abstract class AsyncDataInitializer<TParam1, TParam2, TParam3, TParam4, TParam5>
    : BaseObject, IAsyncDataInitializer<TParam1, TParam2, TParam3, TParam4, TParam5>
{
    [Inject]
    public void RegisterAsyncLoadedData(
        TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4, TParam5 param5, IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData(param1, param2, param3, param4, param5)));

    public abstract IEnumerator LoadData(TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4, TParam5 param5);
}
