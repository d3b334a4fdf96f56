namespace MapRoom.Hud;

/// <summary>The back key does the same as a click.</summary>
public sealed class PauseButton : BattleHudItem
{
    public event Action? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    public override void ProcessBackButtonPressedEvent() => OnClicked?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClicked?.Invoke();
    }
}
