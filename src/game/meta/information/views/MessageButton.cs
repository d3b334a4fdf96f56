/*
 * Places the message button in the main menu's Widget container.
 */
namespace MapRoom.Meta;

public sealed class MessageButton : MainMenuButton
{
    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.Widget;
}
