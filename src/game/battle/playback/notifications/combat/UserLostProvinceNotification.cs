/*
 * Reports provinces that the user loses and remembers each report, so that retaking the province
 * marks it as read.
 */
using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class UserLostProvinceNotification : GameplayNotification
{
    /// <summary>
    /// Latest reported loss by province id; an entry leaves when the province is retaken.
    /// </summary>
    private readonly Dictionary<int, INotificationInfo> _losses = [];

    public UserLostProvinceNotification(
        IProvinceOccupiedEvent occupations, IBattleNotificationsQueue queue, NewsNames names, UserObjectives objectives)
    {
        occupations.OnUserLostProvince += (newOwnerId, provinceId, isCapital) =>
        {
            // Only a report that was accepted has an entry in the queue; it is taken to be the
            // last pending one, so nothing may be queued in between.
            if (NotificationCreated(
                GameplayNotificationType.UserLostProvince,
                isCapital ? names.OfUserCapital(provinceId) : names.OfProvince(provinceId),
                names.OfCountry(newOwnerId),
                names.OfLostGoal(objectives.Contain(provinceId))))
                _losses[provinceId] = queue.GetPendingNotifications()[^1];
        };
        occupations.OnUserCapturedProvince += (_, provinceId, _) => // the next turn must not open with a loss that is made good
        {
            if (_losses.Remove(provinceId, out var loss))
                queue.SetNotificationRead(loss.notificationTurnNumber, loss.id);
        };
    }
}
