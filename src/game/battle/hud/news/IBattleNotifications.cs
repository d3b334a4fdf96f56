namespace MapRoom.Hud;

/// <summary>The news button with its count of unread news, and the list that it opens.</summary>
public interface IBattleNotifications
{
    event HudButtonClickedDelegate OnHudNotificationButtonClicked;

    void UpdateMarker();
}
