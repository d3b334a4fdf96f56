using MapRoom.Diplomacy;
using static MapRoom.Playback.GameplayNotificationType;

namespace MapRoom.Playback;

/// <summary>Wars and alliances of others. The user needs no news of what he did himself.</summary>
public sealed class UserDiplomacyNotification : GameplayNotification
{
    private readonly ICountriesRelationsProvider _relationsProvider;
    private readonly NewsNames _names;

    public UserDiplomacyNotification(ICountriesRelationsProvider relationsProvider, NewsNames names)
    {
        _relationsProvider = relationsProvider;
        _names = names;
        relationsProvider.OnWarStarted += ReportWar;
        relationsProvider.OnCountryBetrayed += ReportWar;
        relationsProvider.OnCountryLeftAlliance += ReportLeaving;
        relationsProvider.OnCountryPlansToJoinAlliance += ReportJoining;
    }

    private int userCountryId => _relationsProvider.userCountryId;

    private IAlliance userAlliance => _relationsProvider.GetAllianceWith(userCountryId);

    private void ReportWar(int aggressorId, int victimId)
    {
        var attackers = _relationsProvider.GetAllianceWith(aggressorId);
        var attackersNames = _names.OfCountries(attackers.allianceParticipants);
        var victimName = _names.OfCountry(victimId);
        if (victimId == userCountryId)
            NotificationCreated(attackers.isEmpty ? CountryStartWarToUser : AllianceStartWarToUser, attackersNames);
        else if (userAlliance.Contains(victimId))
            NotificationCreated(attackers.isEmpty ? CountryStartWarToUserAlly : AllianceStartWarToUserAlly, victimName, attackersNames);
        else if (!userAlliance.Contains(aggressorId))
            NotificationCreated(AIStartWar, _names.OfCountry(aggressorId), victimName);
    }

    private void ReportLeaving(int countryId, IAlliance alliance)
    {
        if (countryId != userCountryId && alliance.Contains(userCountryId))
            NotificationCreated(CountryLeftUserAlliance, _names.OfCountry(countryId));
    }

    private void ReportJoining(int oldMemberId, int newMemberId)
    {
        if (oldMemberId == userCountryId || newMemberId == userCountryId)
            return;
        if (userAlliance.Contains(oldMemberId))
            NotificationCreated(CountryJoinUserAlliance, _names.OfCountry(newMemberId), DescribeInheritedWars(newMemberId));
        else if (IsEnemy(oldMemberId) != IsEnemy(newMemberId))
            ReportEnemyAlliance(oldMemberId, newMemberId);
        else
            NotificationCreated(AIStartAlliance, _names.OfCountry(oldMemberId), _names.OfCountry(newMemberId));
    }

    private void ReportEnemyAlliance(int oldMemberId, int newMemberId)
    {
        var joined = _relationsProvider.GetAllianceWith(oldMemberId);
        var isJoinedEnemy = IsEnemy(oldMemberId);
        var (enemyId, otherId) = isJoinedEnemy ? (oldMemberId, newMemberId) : (newMemberId, oldMemberId);
        if (joined.isEmpty)
            NotificationCreated(EnemyCountryMakeAllianceWithNeutralCountry, _names.OfCountry(enemyId), _names.OfCountry(otherId));
        else
            NotificationCreated(isJoinedEnemy ? CountryJoinEnemyAlliance : EnemyCountryJoinAlliance,
                _names.OfCountry(newMemberId), _names.OfCountries(joined.allianceParticipants));
    }

    /// <summary>An ally may bring wars along that nobody declared on the user.</summary>
    private string DescribeInheritedWars(int newMemberId)
    {
        var inherited = _relationsProvider.GetAllianceWith(newMemberId).allianceEnemies.Where(enemy => !enemy.IsInWarWith(userAlliance));
        return _names.OfNewEnemies([.. inherited.SelectMany(enemy => enemy.allianceParticipants)]);
    }

    private bool IsEnemy(int countryId) => _relationsProvider.GetAllianceWith(countryId).IsInWarWith(userAlliance);
}
