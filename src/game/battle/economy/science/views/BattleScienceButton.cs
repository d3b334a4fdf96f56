using MapRoom.Hud;

namespace MapRoom.Economy;

public sealed class BattleScienceButton : BattleHudItem
{
    public event Action? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController) => SetActive(activePlayerController == PlayerControllerType.Manual);

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClicked?.Invoke();
    }
}
