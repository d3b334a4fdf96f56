using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class BattleStatisticsSoundsPlayer : BaseObject
{
    public BattleStatisticsSoundsPlayer(ISoundsPlayer soundsPlayer, IBattleStatistics statistics)
    {
        statistics.OnOpenWidgetSoundPlay += () => soundsPlayer.PlaySound("statictic_window_open");
        statistics.OnChangeSortSoundPlay += () => soundsPlayer.PlaySound("select_button");
        statistics.OnCountryFlagClickedSoundPlay += () => soundsPlayer.PlaySound("country_flag_button_click");
    }
}
