namespace MapRoom.Hud;

public sealed class ReleaseUnitsIncomeProvider : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IReleaseUnitsIncomeProvider
{
    private const int IncomeOfUnlistedScenario = 1;

    private ReleaseUnitIncomeScenarioSettings? _incomes;

    public int GetIncomeFor(TroopsUnitType unitType) => unitType switch
    {
        TroopsUnitType.Infantry => _incomes?.infantryIncome,
        TroopsUnitType.EliteInfantry => _incomes?.eliteInfantryIncome,
        TroopsUnitType.Motorized => _incomes?.motorizedIncome,
        TroopsUnitType.Tanks => _incomes?.tanksIncome,
        TroopsUnitType.FieldArtillery => _incomes?.fieldArtilleryIncome,
        TroopsUnitType.RocketArtillery => _incomes?.rocketArtilleryIncome,
        TroopsUnitType.Bomber => _incomes?.bombersIncome,
        TroopsUnitType.Fighter => _incomes?.fightersIncome,
        TroopsUnitType.Submarine => _incomes?.submarinesIncome,
        TroopsUnitType.Destroyer => _incomes?.destroyersIncome,
        TroopsUnitType.Cruiser => _incomes?.cruisersIncome,
        TroopsUnitType.Battleship => _incomes?.battleshipsIncome,
        _ => null,
    } ?? IncomeOfUnlistedScenario;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<UnitsReleaseParameters>("configs/release_units_income");
        yield return config;
        _incomes = Array.Find(config.Demand().scenarios, scenario =>
            scenario.scenarioId.Equals(battleConfig.selectedScenarioId, StringComparison.OrdinalIgnoreCase));
    }
}
