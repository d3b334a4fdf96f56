namespace MapRoom.Framework;

/// <summary>A loader that receives two services for its loading.</summary>
public abstract class AsyncDataInitializer<TParam1, TParam2> : BaseObject, IAsyncDataInitializer<TParam1, TParam2>
{
    [Inject]
    public void RegisterAsyncLoadedData(TParam1 param1, TParam2 param2, IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData(param1, param2)));

    public abstract IEnumerator LoadData(TParam1 param1, TParam2 param2);
}
