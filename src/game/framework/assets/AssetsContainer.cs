namespace MapRoom.Framework;

public sealed class AssetsContainer(AssetLibrary library) : BaseObject, IAssetsContainer
{
    public IAssetEntity<T> LoadAssetAsync<T>(string key) where T : class => new AssetEntity<T>(library.Load(key, typeof(T)));
}
