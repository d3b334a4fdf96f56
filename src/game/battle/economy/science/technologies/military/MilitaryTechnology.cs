namespace MapRoom.Economy;

/// <summary>Adds to combat parameters of some unit types, and may raise their level.</summary>
public sealed class MilitaryTechnology : ScienceTechnology
{
    private const int WholeType = -1;

    private readonly MilitaryTechnologyParameters _parameters;
    private readonly MilitaryBonuses _bonuses;
    private readonly ITroopsUnitsFactory _troopsUnitsFactory;
    private readonly int _countryId;

    public MilitaryTechnology(ITechnologyParameters parameters, MilitaryBonuses bonuses, ITroopsUnitsFactory troopsUnitsFactory)
    {
        _parameters = Json.Parse<MilitaryTechnologyParameters>(parameters.parameters, "a technology");
        (_bonuses, _troopsUnitsFactory, _countryId) = (bonuses, troopsUnitsFactory, parameters.countryId);
        bonuses.AddReachable(_parameters);
    }

    public override bool isMilitaryParameters => _parameters.unitTypes.Length < 2;

    private TroopsParameters[] raisedParameters => _parameters.parameters ?? [];

    public bool IsLevelUpFor(TroopsUnitType unitType) => _parameters.isLevelUp && _parameters.unitTypes.Contains(unitType);

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo() => isMilitaryParameters
        ? [.. DescribeWholeUnit(UnitOf(_parameters.unitTypes[0]))]
        : [.. _parameters.unitTypes.Select(UnitOf).SelectMany(DescribeRaisedParameters)];

    protected override void OnTechnologyUnlocked() => _bonuses.AddResearched(_parameters);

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
