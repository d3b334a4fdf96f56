namespace MapRoom.Diplomacy;

/// <summary>Who has just attacked the user or his allies can't be talked out of it, so he is spared the price of asking.</summary>
public sealed class AggressorsTruceBlocker : AsyncDataInitializer<IAssetsContainer, IBattleConfig>
{
    private readonly IDiplomacyBlocksProvider _blocks;
    private readonly ICountriesRelationsProvider _relations;

    public AggressorsTruceBlocker(IDiplomacyBlocksProvider blocks, ICountriesRelationsProvider relations)
    {
        (_blocks, _relations) = (blocks, relations);
        relations.OnWarStarted += WarStarted;
        relations.OnCountryBetrayed += CountryBetrayed;
    }

    /// <summary>Nothing reports the wars that a scenario starts with.</summary>
    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var address = "configs/relations/" + battleConfig.selectedScenarioId.ToLowerInvariant();
        var asset = assetsContainer.LoadAssetAsync<StartCountriesRelationsConfig>(address);
        yield return asset;
        var start = asset.Demand();
        foreach (var war in start.wars.Where(war => war.hasJustBegun))
            WarStarted(start.alliances[war.alliace1Index].participants[0], start.alliances[war.alliace2Index].participants[0]);
    }

    private void WarStarted(int aggressorCountryId, int victimCountryId)
    {
        if (!_relations.GetAllianceWith(victimCountryId).Contains(_relations.userCountryId))
            return;
        foreach (var memberId in _relations.GetAllianceWith(aggressorCountryId).allianceParticipants)
            BlockTruceWith(memberId);
    }

    private void CountryBetrayed(int traitorId, int victimId)
    {
        if (victimId == _relations.userCountryId)
            BlockTruceWith(traitorId);
    }

    private void BlockTruceWith(int countryId) =>
        _blocks.StartDiplomacyBlock(_relations.userCountryId, countryId, CountriesRelations.Truce);
}
