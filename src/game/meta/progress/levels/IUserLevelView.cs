/*
 * Reports clicks on the button that shows the user's level.
 */
namespace MapRoom.Meta;

public delegate void UserLevelButtonDelegate();

public interface IUserLevelView
{
    event UserLevelButtonDelegate OnClickUserLevelButton;
}
