namespace MapRoom.Hud;

public sealed class BattleCheatsButton : BattleHudItem
{
    public event Action? OnClick;

    /// <summary>It stays in every player's turn.</summary>
    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClick?.Invoke();
    }
}
