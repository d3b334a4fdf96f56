using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class ReinforcementsViewSoundsPlayer : BaseObject
{
    public ReinforcementsViewSoundsPlayer(ISoundsPlayer soundsPlayer, IReinforcementsSelector selector)
    {
        selector.OnReinforcementsSelected += () => soundsPlayer.PlaySound("buy_unit");
        selector.OnReinforcementsHudButtonClicked += () => soundsPlayer.PlaySound("battle_hud_button_click");
        selector.OnTabClickSoundPlay += () => soundsPlayer.PlaySound("ui_tab");
        selector.OnReinforcementClickSoundPlay += () => soundsPlayer.PlaySound("reinforcement_click");
        selector.OnResetTimerSoundPlay += () => soundsPlayer.PlaySound("reset_reinforcement_timer");
        selector.OnReinforcementsWidgetOpenedClicked += () => soundsPlayer.PlaySound("reinforcement_window");
    }
}
