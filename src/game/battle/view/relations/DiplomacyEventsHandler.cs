using MapRoom.Diplomacy;

namespace MapRoom.BattleView;

/// <summary>
/// Decides what diplomacy changes on the map. It listens only once the battle runs: restoring a battle reports every truce
/// before the map has its items.
/// </summary>
public sealed class DiplomacyEventsHandler(
    ICountriesRelationsProvider relations,
    ITruceExpirationAction truces,
    IPendingAlliesWarsInfoProvider alliesWars,
    ILendedDivisionsDistributor lending,
    IDiplomacyRelationsRenderer renderer,
    ShownRelations shownRelations) : GameRegimeSyncActivationAction
{
    private int userId => relations.userCountryId;

    protected override void DoSyncActivation()
    {
        shownRelations.Capture()();
        relations.OnAnyRelationChanged += renderer.UpdateRelations;
        relations.OnCountryJoinedAlliance += CountryJoinAlliance;
        relations.OnCountryLeftAlliance += AllianceChanged;
        relations.OnWarStarted += WarStateChanged;
        relations.OnCountryBetrayed += WarStateChanged;
        relations.OnWarFinished += WarStateChanged;
        truces.OnTruceExpired += WarStateChanged;
        alliesWars.OnUserAcceptedWar += enemyId => WarStateChanged(userId, enemyId);
        lending.OnProvinceTroopsChanged += renderer.UpdateTroopsAt;
    }

    /// <summary>Wars come with new allies, and nothing else reports them.</summary>
    private void CountryJoinAlliance(int oldMemberId, int newMemberId)
    {
        var alliance = relations.GetAllianceWith(newMemberId);
        AllianceChanged(newMemberId, alliance);
        var usersAlliance = relations.GetAllianceWith(userId);
        if (alliance == usersAlliance || alliance.IsInWarWith(usersAlliance))
            foreach (var enemy in usersAlliance.allianceEnemies)
                UpdateSeaRoutesOf(enemy);
    }

    /// <summary>The user sees the troops of his allies everywhere, not only at their borders.</summary>
    private void AllianceChanged(int countryId, IAlliance alliance)
    {
        renderer.UpdateCountryBounds(countryId);
        if (countryId == userId)
            foreach (var memberId in alliance.allianceParticipants.Where(id => id != userId))
                renderer.UpdateWholeCountry(memberId);
        else if (alliance.Contains(userId))
            renderer.UpdateWholeCountry(countryId);
    }

    /// <summary>Wars are held between alliances, so one that is declared on the user's ally closes his routes too.</summary>
    private void WarStateChanged(int aggressorCountryId, int victimCountryId)
    {
        var aggressors = relations.GetAllianceWith(aggressorCountryId);
        var victims = relations.GetAllianceWith(victimCountryId);
        if (aggressors.Contains(userId))
            UpdateSeaRoutesOf(victims);
        else if (victims.Contains(userId))
            UpdateSeaRoutesOf(aggressors);
    }

    private void UpdateSeaRoutesOf(IAlliance alliance)
    {
        foreach (var memberId in alliance.allianceParticipants)
            renderer.UpdateSeaRoutesLocksViewsFor(memberId);
    }
}
