namespace MapRoom.World;

public sealed class TroopsUnitsFactory(
    IInterpreter interpreter, ICountriesRepository countriesRepository, IUnitsBonusesRepository unitsBonuses)
    : AsyncDataInitializer<IBattleWorldCreator, IPlayersRepository>, ITroopsUnitsFactory
{
    private ICountryUnitData?[]?[] _unitsData = [];
    private int _userCountryId;
    private int _currentUnitId;

    public int maxUnitsLevel { get; private set; }

    public int guerrillaCountryId => countriesRepository.guerrillaCountryId;

    public string GetLocalizedLevel() => interpreter.Translate("battle/ID_DIVISION_LEVEL");

    public string GetNameOfParameter(TroopsParameters parameterType, TroopsUnitType unitType) =>
        interpreter.Translate(UnitParametersTerms.Of(parameterType, TroopsBranches.Of(unitType)));

    public ICountryUnitData? GetUnitInfo(TroopsUnitType unitType, int countryId) =>
        (uint)countryId < (uint)_unitsData.Length && _unitsData[countryId] is { } units && (uint)unitType < (uint)units.Length
            ? units[(int)unitType]
            : null;

    public string GetLocalizedName(TroopsUnitType unitType) =>
        interpreter.Translate(GetUnitInfo(unitType, _userCountryId)!.nameLocalizationId);

    public IPlayerArmyTroopsUnit? CreateUnit(TroopsUnitType unitType, int countryId, bool forUserPlayer) =>
        GetUnitInfo(unitType, countryId) is { } info
            ? new PlayerArmyTroopsUnit(_currentUnitId++, countryId, info, unitsBonuses.GetProviderForCountry(countryId), forUserPlayer)
            : null;

    public IPlayerArmyTroopsUnit? CreateUnit(TroopsUnitType unitType, int holderCountryId, byte[] unitInternalState)
    {
        var countryId = PlayerArmyTroopsUnit.ReadCountryId(unitInternalState) ?? holderCountryId;
        if (GetUnitInfo(unitType, countryId) is not { } info)
            return null;
        var unit = new PlayerArmyTroopsUnit(
            countryId, info, unitsBonuses.GetProviderForCountry(countryId), SavedState.Read(unitInternalState));
        _currentUnitId = Math.Max(_currentUnitId, unit.id + 1);
        return unit;
    }

    public override IEnumerator LoadData(IBattleWorldCreator worldCreator, IPlayersRepository playersRepository)
    {
        UnitsParameters? parameters = null;
        worldCreator.GetBattleCommonAsset<UnitsParameters>("configs/units", loaded => parameters = loaded);
        yield return new Until(() => parameters != null);
        maxUnitsLevel = parameters!.unitLevelsExpMods.Length;
        _userCountryId = playersRepository.userPlayer.country.id;
        _unitsData = new ICountryUnitData?[]?[countriesRepository.countriesTotal];
        for (var i = 0; i < playersRepository.playersTotal; i++)
            AddCountry(playersRepository.GetPlayerAt(i).country.id, parameters);
        AddCountry(guerrillaCountryId, parameters);
    }

    private void AddCountry(int countryId, UnitsParameters parameters)
    {
        var units = _unitsData[countryId] = new ICountryUnitData?[Enum.GetValues<TroopsUnitType>().Length];
        var bonuses = unitsBonuses.GetProviderForCountry(countryId);
        foreach (var settings in parameters.units)
            units[(int)settings.unitType] = new CountryUnitData(
                new UnitData(settings), bonuses, parameters.unitLevelsStrengthMods, parameters.unitLevelsExpMods);
    }
}
