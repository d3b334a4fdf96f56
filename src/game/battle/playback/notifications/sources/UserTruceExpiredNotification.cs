using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class UserTruceExpiredNotification : GameplayNotification
{
    public UserTruceExpiredNotification(ITruceExpirationAction truceExpiration, IPlayer userPlayer, NewsNames names) =>
        truceExpiration.OnTruceExpired += (countryId1, countryId2) =>
        {
            var userId = userPlayer.country.id;
            if (countryId1 == userId || countryId2 == userId)
                NotificationCreated(GameplayNotificationType.UserTruceExpired,
                    names.OfCountry(countryId1 == userId ? countryId2 : countryId1));
        };
}
