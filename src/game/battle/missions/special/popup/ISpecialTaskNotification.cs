namespace MapRoom.Missions;

public delegate void SpecialTaskNotificationViewShownDelegate();

/// <summary>The messages of the chief of staff about special tasks.</summary>
public interface ISpecialTaskNotification
{
    event SpecialTaskNotificationViewShownDelegate OnNewSpecialTaskShown;

    event SpecialTaskNotificationViewShownDelegate OnSpecialTaskCompletedShown;

    event SpecialTaskNotificationViewShownDelegate OnSpecialTaskFailedShown;

    ISpecialTaskNotificationView GetViewForNew(string taskDescription, int turns, int reward);

    ISpecialTaskNotificationView GetViewForCompleted(string taskDescription, int reward);

    ISpecialTaskNotificationView GetViewForFailed(string taskDescription);
}
