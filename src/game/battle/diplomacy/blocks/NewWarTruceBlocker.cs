namespace MapRoom.Diplomacy;

/// <summary>Computer players offer no truce in a war that has only just begun or resumed. The user may.</summary>
public sealed class NewWarTruceBlocker : BaseObject
{
    private readonly IDiplomacyBlocksProvider _blocks;
    private readonly ICountriesRelationsProvider _relations;

    public NewWarTruceBlocker(
        IDiplomacyBlocksProvider blocksProvider, ICountriesRelationsProvider relationsProvider,
        ITruceExpirationAction truceExpirationAction)
    {
        _blocks = blocksProvider;
        _relations = relationsProvider;
        relationsProvider.OnWarStarted += WarStarted;
        relationsProvider.OnCountryBetrayed += BlockTruceBetween;
        relationsProvider.OnCountryPlansToJoinAlliance += CountryJoinedAlliance;
        truceExpirationAction.OnTruceExpired += BlockTruceBetween;
    }

    private void WarStarted(int aggressorCountryId, int victimCountryId) =>
        BlockTruceBetween(_relations.GetAllianceWith(aggressorCountryId), _relations.GetAllianceWith(victimCountryId));

    /// <summary>The two alliances are still apart here, so the wars that each inherits from the other can be told.</summary>
    private void CountryJoinedAlliance(int oldMemberId, int newMemberId)
    {
        var host = _relations.GetAllianceWith(oldMemberId);
        var newcomer = _relations.GetAllianceWith(newMemberId);
        foreach (var enemy in host.allianceEnemies)
            if (!newcomer.IsInWarWith(enemy))
                BlockTruceBetween(enemy, newcomer);
        foreach (var enemy in newcomer.allianceEnemies)
            if (!host.IsInWarWith(enemy))
                BlockTruceBetween(host, enemy);
    }

    private void BlockTruceBetween(IAlliance side1, IAlliance side2)
    {
        foreach (var member1 in side1.allianceParticipants)
            foreach (var member2 in side2.allianceParticipants)
                BlockTruceBetween(member1, member2);
    }

    private void BlockTruceBetween(int countryId1, int countryId2)
    {
        if (countryId1 != _relations.userCountryId)
            _blocks.StartDiplomacyBlock(countryId1, countryId2, CountriesRelations.Truce);
        if (countryId2 != _relations.userCountryId)
            _blocks.StartDiplomacyBlock(countryId2, countryId1, CountriesRelations.Truce);
    }
}
