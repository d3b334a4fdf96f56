/*
 * Groups the user's killed units by branch and reports a count for each resulting kind. The count
 * serves both as the deaths checked against the kind's minimum and as the number in the text.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>One piece of news for each branch that lost units; guns are counted apart from the other land units.</summary>
public sealed class UserLostTroopsNotification(IPlayer userPlayer, NewsNames names) : GameplayNotification, IUserLostTroopsNotification
{
    public void CreateNotificationFor(IBetweenTroopsCombatResult combatResult, int provinceId)
    {
        var lostUnits = combatResult.killedUnits.Where(unit => unit.ownerCountryId == userPlayer.country.id);
        // Ordering by IsArtillery descending puts guns first: two infantry and one gun in a branch
        // give artillery 1, then infantry 2.
        foreach (var branch in lostUnits.GroupBy(static unit => unit.troopsBranch))
            foreach (var (type, count) in branch.OrderByDescending(static unit => unit.unitType.IsArtillery()).CountBy(GetTypeFor))
                NotificationWithParticipantsCreated(type, NotCounted, count, count, names.OfProvince(provinceId));
    }

    private static GameplayNotificationType GetTypeFor(KilledUnit unit) => unit.troopsBranch switch
    {
        TroopsBranch.Air => GameplayNotificationType.UserLostAviation,
        TroopsBranch.Navy => GameplayNotificationType.UserLostFleet,
        _ => unit.unitType.IsArtillery() ? GameplayNotificationType.UserLostArtillery : GameplayNotificationType.UserLostInfantry,
    };
}
