using MapRoom.Commands;

namespace MapRoom.Playback;

public sealed class UserGetProvincesFromDestroyedEnemy : GameplayNotification
{
    public UserGetProvincesFromDestroyedEnemy(ICountrySurrenderHandler surrenderHandler, IPlayer userPlayer, NewsNames names) =>
        surrenderHandler.OnProvincesAllocated += (oldOwnerId, newOwnerId, provincesIds) =>
        {
            if (newOwnerId == userPlayer.country.id)
                NotificationCreated(GameplayNotificationType.UserGetProvincesFromDestroyedEnemy,
                    names.OfCountry(oldOwnerId), names.OfProvinces(provincesIds));
        };
}
