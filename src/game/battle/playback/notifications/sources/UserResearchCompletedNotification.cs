using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class UserResearchCompletedNotification : GameplayNotification
{
    public UserResearchCompletedNotification(IScienceInfoProvider userScience, IInterpreter interpreter) =>
        userScience.OnResearchCompleted += (_, technology) =>
            NotificationCreated(GameplayNotificationType.UserResearchCompleted, interpreter.Translate(technology.nameId));
}
