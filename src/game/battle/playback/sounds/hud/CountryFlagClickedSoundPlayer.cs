using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class CountryFlagClickedSoundPlayer : BaseObject
{
    public CountryFlagClickedSoundPlayer(ISoundsPlayer soundsPlayer, IBattleHudInfoPanel infoPanel) =>
        infoPanel.OnFlagClicked += () => soundsPlayer.PlaySound("country_flag_button_click");
}
