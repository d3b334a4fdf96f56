namespace MapRoom.Commands;

public sealed class BattleCombatInfo : BaseObject, IBattleCombatInfo
{
    public BattleCombatInfo()
    {
    }

    /// <summary>The same place and countries for another part of the fight, which has its own attackers.</summary>
    public BattleCombatInfo(IBattleCombatInfo other)
    {
        aggressorId = other.aggressorId;
        victimId = other.victimId;
        destinationProvinceId = other.destinationProvinceId;
        aggressorsProvincesIds = other.aggressorsProvincesIds;
    }

    public int aggressorId { get; set; }

    public int victimId { get; set; }

    public IReadOnlyList<int> attackUnitsIds { get; set; } = [];

    public bool isVictimAlone { get; set; }

    public int destinationProvinceId { get; set; }

    public IReadOnlyList<int> aggressorsProvincesIds { get; set; } = [];
}
