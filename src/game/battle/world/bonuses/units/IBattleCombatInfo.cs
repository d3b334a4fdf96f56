namespace MapRoom.World;

/// <summary>Who fights whom and where, for bonuses that depend on it.</summary>
public interface IBattleCombatInfo
{
    int aggressorId { get; }

    int victimId { get; }

    IReadOnlyList<int> attackUnitsIds { get; }

    bool isVictimAlone { get; }

    int destinationProvinceId { get; }

    IReadOnlyList<int> aggressorsProvincesIds { get; }
}
