namespace MapRoom.World;

internal sealed class UnitsBonusFullParameters : IUnitsBonusFullParameters
{
    public TroopsUnitType unitType { get; private set; }

    public int unitId { get; private set; }

    public TroopsParameters unitParameterType { get; private set; }

    public IBattleCombatInfo? combatInfo { get; private set; }

    public bool includeInactive { get; private set; }

    public void Set(TroopsUnitType type, int id, TroopsParameters parameter, IBattleCombatInfo? combat, bool alsoInactive)
    {
        unitType = type;
        unitId = id;
        unitParameterType = parameter;
        combatInfo = combat;
        includeInactive = alsoInactive;
    }
}
