namespace MapRoom.Meta;

public sealed class SettingsButton : MainMenuItem
{
    public event Action? OnClick;

    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.TopPanel;

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClick?.Invoke();
    }
}
