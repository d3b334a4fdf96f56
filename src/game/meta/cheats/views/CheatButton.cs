/*
 * Places the cheat button in the main menu's Widget container.
 */
namespace MapRoom.Meta;

public sealed class CheatButton : MainMenuButton
{
    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.Widget;
}
