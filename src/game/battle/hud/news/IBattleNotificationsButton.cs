/*
 * Lets the unread count be set without knowing the widget.
 */
namespace MapRoom.Hud;

public interface IBattleNotificationsButton
{
    void SetAmount(int amount);
}
