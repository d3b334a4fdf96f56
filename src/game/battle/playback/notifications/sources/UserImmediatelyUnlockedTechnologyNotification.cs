using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class UserImmediatelyUnlockedTechnologyNotification(IPlayer userPlayer, IInterpreter interpreter)
    : GameplayNotification, IUserImmediatelyTechnologyNotification
{
    public void TechnologyUnlocked(int ownerId, IScienceTechnologyInfo technologyInfo)
    {
        if (ownerId == userPlayer.country.id)
            NotificationCreated(GameplayNotificationType.ImmediatelyTechnologyAbility, interpreter.Translate(technologyInfo.nameId));
    }
}
