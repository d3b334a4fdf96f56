namespace MapRoom.Meta;

public sealed class SettingsButton : MainMenuButton
{
    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.TopPanel;
}
