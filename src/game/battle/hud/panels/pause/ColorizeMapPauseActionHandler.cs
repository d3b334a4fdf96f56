using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>Toggles the near zoom levels between owner colours and terrain colours.</summary>
public sealed class ColorizeMapPauseActionHandler(IProvincesColorsRepository colorsRepository, IGeneralGameConfig gameConfig)
    : SwitchPauseActionHandler(PauseMenuAction.ColorizeMap, PauseMenuSetting.MapView)
{
    public override bool actionAvailable => gameConfig.mapColorViewToggleAvailable;

    public override bool settingEnabled => colorsRepository.useSolidOrdinaryColorForProvinces;

    protected override void Switch() => colorsRepository.SwitchOrdinaryProvincesColorsAlpha();
}
