namespace MapRoom.Hud;

/// <summary>The back key does the same as a click.</summary>
public sealed class PauseButton : BattleHudItem
{
    public event Action? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    public override void ProcessBackButtonPressedEvent() => OnClicked?.Invoke();

    /// <summary>A click on it must not skip the replay, whose panel covers the rest of the HUD.</summary>
    public void BringToFront() => Root.BringToFront();

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClicked?.Invoke();
    }
}
