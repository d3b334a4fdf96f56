using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>Tells the player once that the mission's goals can no longer be reached.</summary>
public sealed class LostGoalNews(
    IEndGameTracker endGameTracker, ITasksUpdateNotifier tasksUpdateNotifier, IBattleNotificationsQueue notificationsQueue,
    IInterpreter interpreter) : GameRegimeSyncActivationAction
{
    private bool _isTold;

    protected override void DoSyncActivation()
    {
        _isTold = endGameTracker.lostGoalReasonId != null; // in a restored battle, it was told before
        tasksUpdateNotifier.OnTasksUpdated += TellOnce;
    }

    /// <summary>Not at the country's fall: the units that fell with it are counted after that, and may still complete the goal.</summary>
    private void TellOnce()
    {
        if (_isTold || endGameTracker.lostGoalReasonId is not { } reasonId)
            return;
        _isTold = true;
        notificationsQueue.AddNotification("missions/ID_GOALS_LOST_NAME", interpreter.Translate(reasonId),
            NotificationImportanceType.BothOptions, justRead: false, soundName: "");
    }
}
