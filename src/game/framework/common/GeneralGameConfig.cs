namespace MapRoom.Framework;

public sealed class GeneralGameConfig : AsyncDataInitializer<IAssetsContainer>, IGeneralGameConfig, IDisposable
{
    private IAssetEntity<GeneralGameParameters>? _asset;

    public float armedProvinceDamageMod => Parameters.armedProvinceDamageMod;
    public int strategicalProvincesUnlockCooldown => Parameters.strategicalProvincesUnlockCooldown;
    public int dockProvincesUnlockCooldown => Parameters.dockProvincesUnlockCooldown;
    public IReadOnlyList<int> onlineSavesActivationLevels => Parameters.onlineSavesActivationLevels ?? [];
    public int releaseUnitNativeProvincesAround => Parameters.releaseUnitNativeProvincesAround;
    public bool mapColorViewToggleAvailable => Parameters.mapColorViewToggleAvailable;
    public bool mapColorsEnabledByDefault => Parameters.mapColorsEnabledByDefault;

    private GeneralGameParameters Parameters => _asset?.obj ?? throw new InvalidOperationException("The general parameters are read before the common data has loaded");

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        _asset = assetsContainer.LoadAssetAsync<GeneralGameParameters>("configs/general_game_parameters");
        yield return _asset;
    }

    public void Dispose() => _asset?.Release();
}
