using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class BattleScienceSoundsPlayer : BaseObject
{
    public BattleScienceSoundsPlayer(ISoundsPlayer soundsPlayer, IBattleScience science)
    {
        science.OnHudButtonClickSoundPlay += () => soundsPlayer.PlaySound("battle_hud_button_click");
        science.OnClickSoundPlay += () => soundsPlayer.PlaySound("select_button");
        science.OnOpenWidgetSoundPlay += () => soundsPlayer.PlaySound("science_window_open");
        science.OnStartResearch += () => soundsPlayer.PlaySound("science_exploration_begin");
    }
}
