using System.Numerics;

namespace MapRoom.World;

public sealed class BattleWorldCreator(
    IAssetsContainer assetsContainer, IAsyncProcessor asyncProcessor, ISceneObjectsContainersRepository containersRepository, Stage stage)
    : BaseObject, IBattleWorldCreator
{
    public T InstantiateObjectInside<T>(Template template, string containerId) where T : class
    {
        var copy = template.Create<T>(GetObjectsContainerBy(containerId) ?? stage.Root);
        ((Component)(object)copy).Node.LocalPosition = Vector3.Zero;
        return copy;
    }

    public Node? GetObjectsContainerBy(string containerId) => containersRepository.GetContainerBy(containerId);

    public void GetBattleCommonAsset<T>(string assetId, BattleAssetLoadedDelegate<T> loadedCallback) where T : class =>
        asyncProcessor.StartRoutine(Report(assetsContainer.LoadAssetAsync<T>(assetId), loadedCallback));

    private static IEnumerator Report<T>(IAssetEntity<T> asset, BattleAssetLoadedDelegate<T> loadedCallback) where T : class
    {
        yield return asset;
        loadedCallback(asset.obj);
    }
}
