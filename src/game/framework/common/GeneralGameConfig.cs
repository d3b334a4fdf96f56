namespace MapRoom.Framework;

public sealed class GeneralGameConfig : AsyncDataInitializer<IAssetsContainer>, IGeneralGameConfig
{
    private IAssetEntity<GeneralGameParameters>? _asset;

    public float armedProvinceDamageMod => parameters.armedProvinceDamageMod;
    public int strategicalProvincesUnlockCooldown => parameters.strategicalProvincesUnlockCooldown;
    public int dockProvincesUnlockCooldown => parameters.dockProvincesUnlockCooldown;
    public IReadOnlyList<int> onlineSavesActivationLevels => parameters.onlineSavesActivationLevels ?? [];
    public int releaseUnitNativeProvincesAround => parameters.releaseUnitNativeProvincesAround;
    public bool mapColorViewToggleAvailable => parameters.mapColorViewToggleAvailable;
    public bool mapColorsEnabledByDefault => parameters.mapColorsEnabledByDefault;
    public string privacyPolicyUrl => parameters.privacyPolicyUrl;

    private GeneralGameParameters parameters =>
        _asset?.obj ?? throw new InvalidOperationException("The general parameters are read before the common data has loaded");

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        _asset = assetsContainer.LoadAssetAsync<GeneralGameParameters>("configs/general_game_parameters");
        yield return _asset;
    }
}
