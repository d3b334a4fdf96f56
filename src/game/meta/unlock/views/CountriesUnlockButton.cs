namespace MapRoom.Meta;

public sealed class CountriesUnlockButton : MainMenuButton
{
    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.BottomPanel;
}
