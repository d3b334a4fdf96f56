namespace MapRoom.Economy;

/// <summary>Adds to combat parameters of some unit types, and may raise their level.</summary>
public sealed class MilitaryTechnology : ScienceTechnology, IBonus
{
    private const int WholeType = -1;

    private readonly MilitaryTechnologyParameters _parameters;
    private readonly IUnitsBonusesRegistrator _bonusesRegistrator;
    private readonly ITroopsUnitsFactory _troopsUnitsFactory;
    private readonly int _countryId;

    /// <summary>It counts from the start towards the best values that the units can reach.</summary>
    public MilitaryTechnology(ITechnologyParameters parameters, IUnitsBonusesRepository bonuses, ITroopsUnitsFactory troopsUnitsFactory)
    {
        _parameters = Json.Parse<MilitaryTechnologyParameters>(parameters.parameters, "a technology");
        (_troopsUnitsFactory, _countryId) = (troopsUnitsFactory, parameters.countryId);
        _bonusesRegistrator = bonuses.GetRegistatorForCountry(_countryId)!;
        _bonusesRegistrator.RegisterBonus(UnitsBonusType.UnitsParameters, this);
    }

    public string bonusSource => "science";

    public BonusMathType mathType => BonusMathType.Exact;

    public override bool isMilitaryParameters => _parameters.unitTypes.Length < 2;

    private TroopsParameters[] raisedParameters => _parameters.parameters ?? [];

    public bool IsLevelUpFor(TroopsUnitType unitType) => _parameters.isLevelUp && _parameters.unitTypes.Contains(unitType);

    public float GetBonus<P>(P? parameters) where P : class => parameters switch
    {
        IUnitsBonusFullParameters unit => (unit.includeInactive || isResearched) && _parameters.unitTypes.Contains(unit.unitType)
            && raisedParameters.Contains(unit.unitParameterType) ? _parameters.amount : 0,
        IUnitsBonusParameters type => _parameters.unitTypes.Contains(type.unitType) ? 1 : 0,
        _ => 0,
    };

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo() => isMilitaryParameters
        ? [.. DescribeWholeUnit(UnitOf(_parameters.unitTypes[0]))]
        : [.. _parameters.unitTypes.Select(UnitOf).SelectMany(DescribeRaisedParameters)];

    protected override void OnTechnologyUnlocked()
    {
        if (_parameters.isLevelUp)
            _bonusesRegistrator.RegisterBonus(UnitsBonusType.UnitsLevel, this);
    }

    private IEnumerable<IParameterDetailedInfo> DescribeWholeUnit(ICountryUnitData unit) => unit.allParameters
        .Where(parameter => unit.GetParameterMaxValue(parameter) > 0)
        .Select(parameter => Describe(unit, parameter, prefix: ""));

    private IEnumerable<IParameterDetailedInfo> DescribeRaisedParameters(ICountryUnitData unit) =>
        raisedParameters.Select(parameter => Describe(unit, parameter, $"{_troopsUnitsFactory.GetLocalizedName(unit.unitType)}: "));

    private ParameterDetailedInfo Describe(ICountryUnitData unit, TroopsParameters parameter, string prefix)
    {
        var current = unit.GetParameterCurrentValue(parameter, WholeType, combatInfo: null);
        var willRise = !isResearched && raisedParameters.Contains(parameter);
        var value = willRise ? $"{current + _parameters.amount} (+{_parameters.amount})" : $"{current}";
        return new ParameterDetailedInfo(prefix + _troopsUnitsFactory.GetNameOfParameter(parameter, unit.unitType), value);
    }

    private ICountryUnitData UnitOf(TroopsUnitType type) =>
        _troopsUnitsFactory.GetUnitInfo(type, _countryId)
        ?? throw new InvalidDataException($"Country {_countryId} has no {type} to improve");
}
