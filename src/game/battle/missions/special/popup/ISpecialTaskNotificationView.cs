namespace MapRoom.Missions;

public delegate void SpecialTaskNotificationViewClosedDelegate();

/// <summary>One message that waits to be shown.</summary>
public interface ISpecialTaskNotificationView
{
    void Show(SpecialTaskNotificationViewClosedDelegate closedCallback);
}
