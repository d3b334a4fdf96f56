/*
 * Names the part of the main menu that a button belongs to.
 */
namespace MapRoom.Meta;

public enum MainMenuItemContainer
{
    Widget = 0,
    TopPanel = 1,
    BottomPanel = 2,
}
