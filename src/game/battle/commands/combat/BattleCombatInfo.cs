namespace MapRoom.Commands;

public sealed record BattleCombatInfo : IBattleCombatInfo
{
    public int aggressorId { get; init; }

    public int victimId { get; init; }

    public IReadOnlyList<int> attackUnitsIds { get; init; } = [];

    public bool isVictimAlone { get; init; }

    public int destinationProvinceId { get; init; }

    public IReadOnlyList<int> aggressorsProvincesIds { get; init; } = [];
}
