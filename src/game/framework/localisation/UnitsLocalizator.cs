namespace MapRoom.Framework;

public sealed class UnitsLocalizator(IAssetsContainer assetsContainer, IInterpreter interpreter) : AsyncDataInitializer, IUnitsLocalizator
{
    private readonly Dictionary<TroopsUnitType, string> _localizations = [];

    public string GetNameOfUnitsType(TroopsUnitType unitType) => interpreter.Translate(_localizations[unitType]);

    public override IEnumerator LoadData()
    {
        var config = assetsContainer.LoadAssetAsync<UnitsLocalizationConfig>("configs/units_localizations");
        yield return config;
        foreach (var unit in config.Demand().units)
            _localizations.Add(unit.unitType, unit.localizationId);
    }
}
