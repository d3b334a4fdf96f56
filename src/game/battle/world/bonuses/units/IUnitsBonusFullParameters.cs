namespace MapRoom.World;

public interface IUnitsBonusFullParameters : IUnitsBonusParameters
{
    /// <summary>-1 when the best value of a whole type is asked.</summary>
    int unitId { get; }

    TroopsParameters unitParameterType { get; }

    IBattleCombatInfo? combatInfo { get; }

    /// <summary>Count bonuses too that are not active at the moment.</summary>
    bool includeInactive { get; }
}
