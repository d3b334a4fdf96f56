namespace MapRoom.Hud;

/// <summary>Base of the HUD's buttons that are only there in the user's turn.</summary>
public abstract class UserTurnButton : BattleHudItem
{
    public event Action? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController) =>
        SetActive(activePlayerController == PlayerControllerType.Manual);

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClicked?.Invoke();
    }
}
