namespace MapRoom.Framework;

/// <summary>A loader that receives one service for its loading.</summary>
public abstract class AsyncDataInitializer<TParam> : BaseObject, IAsyncDataInitializer<TParam>
{
    [Inject]
    public void RegisterAsyncLoadedData(TParam param, IGameRegimeActivator activator) =>
        activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => LoadData(param)));

    public abstract IEnumerator LoadData(TParam param);
}
