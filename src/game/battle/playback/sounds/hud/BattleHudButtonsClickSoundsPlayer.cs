using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class BattleHudButtonsClickSoundsPlayer : BaseObject
{
    public BattleHudButtonsClickSoundsPlayer(ISoundsPlayer soundsPlayer, IBattleProgressActionsGroup buttons) =>
        buttons.OnHudButtonClicked += () => soundsPlayer.PlaySound("battle_hud_button_click");
}
