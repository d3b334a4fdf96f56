using System.Numerics;

namespace MapRoom.World;

public sealed class BattleWorldCreator(
    IAssetsContainer assetsContainer, IAsyncProcessor asyncProcessor, ISceneObjectsContainersRepository containersRepository, Stage stage)
    : BaseObject, IBattleWorldCreator, IDisposable
{
    private readonly List<IAssetEntity<object>> _assets = [];
    private readonly List<Routine> _loading = [];

    public T InstantiateObjectInside<T>(Template template, string containerId) where T : class
    {
        var copy = template.Create<T>(GetObjectsContainerBy(containerId) ?? stage.Root);
        ((Component)(object)copy).Node.LocalPosition = Vector3.Zero;
        return copy;
    }

    public Node? GetObjectsContainerBy(string containerId) => containersRepository.GetContainerBy(containerId);

    public void GetBattleCommonAsset<T>(string assetId, BattleAssetLoadedDelegate<T> loadedCallback) where T : class
    {
        var asset = assetsContainer.LoadAssetAsync<T>(assetId);
        _assets.Add(asset);
        _loading.Add(asyncProcessor.StartRoutine(Report(asset, loadedCallback)));
    }

    public void Dispose()
    {
        foreach (var routine in _loading)
            asyncProcessor.StopRoutine(routine);
        foreach (var asset in _assets)
            asset.Release();
    }

    private static IEnumerator Report<T>(IAssetEntity<T> asset, BattleAssetLoadedDelegate<T> loadedCallback) where T : class
    {
        yield return asset;
        loadedCallback(asset.obj);
    }
}
