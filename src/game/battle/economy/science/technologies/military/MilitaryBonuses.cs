namespace MapRoom.Economy;

/// <summary>
/// What all military technologies of one country give its units. Combats and computer players ask for every unit, so the
/// sums are kept in tables: one look-up in place of a call for each of some forty technologies.
/// </summary>
public sealed class MilitaryBonuses : IBonus
{
    private static readonly int TypesTotal = Enum.GetValues<TroopsUnitType>().Length;
    private static readonly int ParametersTotal = Enum.GetValues<TroopsParameters>().Length;

    private readonly int[,] _reachable = new int[TypesTotal, ParametersTotal], _researched = new int[TypesTotal, ParametersTotal];
    private readonly int[] _levels = new int[TypesTotal];

    public MilitaryBonuses(IBonusesRegistator<UnitsBonusType> bonusesRegistrator)
    {
        bonusesRegistrator.RegisterBonus(UnitsBonusType.UnitsParameters, this);
        bonusesRegistrator.RegisterBonus(UnitsBonusType.UnitsLevel, this);
    }

    public string bonusSource => "science";

    public BonusMathType mathType => BonusMathType.Exact;

    public float GetBonus<P>(P? parameters) where P : class => parameters switch
    {
        IUnitsBonusFullParameters unit =>
            (unit.includeInactive ? _reachable : _researched)[(int)unit.unitType, (int)unit.unitParameterType],
        IUnitsBonusParameters type => _levels[(int)type.unitType],
        _ => 0,
    };

    /// <summary>Counts towards the best values that the units can reach.</summary>
    public void AddReachable(MilitaryTechnologyParameters technology) => Add(technology, _reachable);

    public void AddResearched(MilitaryTechnologyParameters technology)
    {
        Add(technology, _researched);
        if (!technology.isLevelUp)
            return;
        foreach (var type in technology.unitTypes)
            _levels[(int)type]++;
    }

    private static void Add(MilitaryTechnologyParameters technology, int[,] sums)
    {
        foreach (var type in technology.unitTypes)
            foreach (var parameter in technology.parameters ?? [])
                sums[(int)type, (int)parameter] += technology.amount;
    }
}
