using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class UserReinforcementsArrivedNotification : GameplayNotification
{
    public UserReinforcementsArrivedNotification(
        IUserReinforcementsEventsProvider arrivals, ITroopsUnitsFactory unitsFactory, NewsNames names) =>
        arrivals.OnUserReinforcementsArrived += arrived => NotificationCreated(GameplayNotificationType.UserReinforcementsArrived,
            arrived.unitsCount, unitsFactory.GetLocalizedName(arrived.reinforcementsType), names.OfProvince(arrived.destinationProvinceId));
}
