using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class LendedDivisionsReturnedNotification : GameplayNotification
{
    public LendedDivisionsReturnedNotification(ILendedDivisionsDistributor distributor, IPlayer userPlayer, NewsNames names) =>
        distributor.OnDivisionsReturned += (borrower, lender, provincesIds) =>
        {
            if (lender == userPlayer)
                NotificationCreated(GameplayNotificationType.LendedDivisionsReturned,
                    names.OfCountry(borrower.country.id), names.OfProvinces(provincesIds));
        };
}
