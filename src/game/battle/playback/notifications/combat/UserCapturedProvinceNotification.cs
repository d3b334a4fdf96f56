/*
 * Reports each province that the user takes; a capital taken from its own country is named
 * together with that country.
 */
namespace MapRoom.Playback;

public sealed class UserCapturedProvinceNotification : GameplayNotification
{
    public UserCapturedProvinceNotification(IProvinceOccupiedEvent occupations, NewsNames names) =>
        occupations.OnUserCapturedProvince += (oldOwnerId, provinceId, isCapital) => NotificationCreated(
            GameplayNotificationType.UserCapturedProvince,
            isCapital ? names.OfCapital(provinceId, oldOwnerId) : names.OfProvince(provinceId));
}
