using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class UserLostProvinceNotification : GameplayNotification
{
    public UserLostProvinceNotification(IProvinceOccupiedEvent occupations, NewsNames names, UserObjectives objectives) =>
        occupations.OnUserLostProvince += (newOwnerId, provinceId, isCapital) => NotificationCreated(
            GameplayNotificationType.UserLostProvince,
            isCapital ? names.OfUserCapital(provinceId) : names.OfProvince(provinceId),
            names.OfCountry(newOwnerId),
            names.OfLostGoal(objectives.Contain(provinceId)));
}
