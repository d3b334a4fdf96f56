using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class BattleNotificationsSoundPlayer : BaseObject
{
    public BattleNotificationsSoundPlayer(ISoundsPlayer soundsPlayer, IBattleNotifications notifications) =>
        notifications.OnHudNotificationButtonClicked += () => soundsPlayer.PlaySound("battle_hud_button_click");
}
