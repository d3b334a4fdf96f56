namespace MapRoom.Missions;

public interface ISpecialTaskNotificationWidget
{
    void SetLeader(IUserLeaderPortrait portrait);

    void FillForNew(string taskDescription, int turnsLimit, int taskReward);

    void FillForCompleted(string taskDescription, int taskReward);

    void FillForFailed(string taskDescription);

    void Show(SpecialTaskNotificationViewClosedDelegate closedCallback);
}
