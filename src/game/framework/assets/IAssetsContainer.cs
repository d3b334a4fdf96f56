namespace MapRoom.Framework;

public interface IAssetsContainer
{
    /// <summary>Starts a load, which never completes inside this call. The asset is held until its scene ends.</summary>
    IAssetEntity<T> LoadAssetAsync<T>(string key) where T : class;
}
