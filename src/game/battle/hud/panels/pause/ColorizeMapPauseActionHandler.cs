using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>The near levels in the owners' colours, or in the land's own.</summary>
public sealed class ColorizeMapPauseActionHandler(IProvincesColorsRepository colorsRepository, IGeneralGameConfig gameConfig)
    : BaseObject, IPauseMenuActionHandler, IPauseMenuSettingStateProvider
{
    public event PauseMenuSettingStateChangedDelegate? OnSettingStateChanged;

    public PauseMenuAction supportedAction => PauseMenuAction.ColorizeMap;

    public bool actionAvailable { get; } = gameConfig.mapColorViewToggleAvailable;

    public PauseMenuSetting pauseMenuSetting => PauseMenuSetting.MapView;

    public bool settingEnabled => colorsRepository.useSolidOrdinaryColorForProvinces;

    public void Process()
    {
        colorsRepository.SwitchOrdinaryProvincesColorsAlpha();
        OnSettingStateChanged?.Invoke(pauseMenuSetting, settingEnabled);
    }
}
