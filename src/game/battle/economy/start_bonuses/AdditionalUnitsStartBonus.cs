namespace MapRoom.Economy;

/// <summary>Units that stand ready when the battle begins: first where the scenario wants them, then wherever there is room.</summary>
public sealed class AdditionalUnitsStartBonus(
    IBattle battle, ITroopsUnitsFactory unitsFactory, IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    : BaseObject, IBattleStartBonus
{
    public IEnumerator Apply(string parameters)
    {
        var locations = assetsContainer.LoadAssetAsync<StartBonusUnitsLocationsConfig>("configs/start_bonus_units_location");
        yield return locations;
        var preferred = FindProvinces(locations.Demand());
        var units = CreateUnits(Json.Parse<AdditionalUnitsParameters>(parameters, "a start bonus"));
        foreach (var province in preferred.TakeWhile(_ => units.Count > 0))
        {
            if (battle.GetProvinceOwnerId(province) != battle.userPlayer.country.id)
                throw new InvalidDataException($"User country is not owner of province {province}");
            Place(units, province);
        }
        foreach (var province in battle.userPlayer.GetAllProvinces(LandProvincesFilter.FILTER_ID).TakeWhile(_ => units.Count > 0))
            Place(units, province);
        battle.SyncWithView();
    }

    private int[] FindProvinces(StartBonusUnitsLocationsConfig locations)
    {
        var scenario = Array.Find(locations.scenariosDivisionsLocations, row => row.scenario == battleConfig.selectedScenarioId);
        return Array.Find(scenario?.unitsLocations ?? [], row => row.countryId == battle.userPlayer.country.id)?.provincesIds ?? [];
    }

    private List<IPlayerArmyTroopsUnit> CreateUnits(AdditionalUnitsParameters parameters) =>
        Enumerable.Repeat(parameters.type, Math.Max(0, parameters.amount))
        .Select(type => unitsFactory.CreateUnit(type, battle.userPlayer.country.id, forUserPlayer: true))
        .OfType<IPlayerArmyTroopsUnit>().ToList();

    /// <summary>As many as the province has room for; they leave the list.</summary>
    private void Place(List<IPlayerArmyTroopsUnit> units, int province)
    {
        var count = Math.Clamp(battle.userPlayer.GetFreeSlots(province, units[0].troopsBranch), 0, units.Count);
        if (count == 0)
            return;
        battle.userPlayer.army.MoveUnitsTo(province, units.GetRange(0, count));
        units.RemoveRange(0, count);
    }
}
