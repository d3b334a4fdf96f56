namespace MapRoom.Framework;

public interface IAssetsContainer
{
    /// <summary>Starts a load of its own; the handle is the caller's to release. It never completes inside this call.</summary>
    IAssetEntity<T> LoadAssetAsync<T>(string key) where T : class;
}
