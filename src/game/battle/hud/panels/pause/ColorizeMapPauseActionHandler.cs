using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>Toggles the near zoom levels between owner colours and terrain colours.</summary>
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
