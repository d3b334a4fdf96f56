namespace MapRoom.Meta;

public sealed class CountriesUnlockButton : MainMenuItem
{
    public event Action? OnClick;

    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.BottomPanel;

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClick?.Invoke();
    }
}
