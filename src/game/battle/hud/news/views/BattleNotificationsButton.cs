/*
 * Shows the unread count on the news button and passes its clicks on as OnClicked; the button is
 * active only while a manually controlled player has the turn.
 */
using MapRoom.Playback;

namespace MapRoom.Hud;

public sealed class BattleNotificationsButton : BattleHudItem, IBattleNotificationsButton
{
    private Plate button = null!;
    private UnreadCounter amountFrame = null!;

    public event Action? OnClicked;

    public void SetAmount(int amount) => amountFrame.SetAmount(amount);

    public override void ActivateFor(PlayerControllerType activePlayerController) =>
        SetActive(activePlayerController == PlayerControllerType.Manual);

    protected override void OnCreated()
    {
        base.OnCreated();
        button.Click += (_, _) => OnClicked?.Invoke();
    }
}
