using MapRoom.Playback;

namespace MapRoom.Hud;

public interface IBattleNotificationsView : IDisposable
{
    event TurnNotificationReadDelegate OnTurnNotificationRead;

    /// <summary>Turns without news are listed too; only the last turn is expanded.</summary>
    void Show(IReadOnlyList<INotificationInfo> notifications, int minTurn, int maxTurn);
}
