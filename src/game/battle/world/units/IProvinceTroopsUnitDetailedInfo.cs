namespace MapRoom.World;

/// <summary>What a unit's small card shows.</summary>
public interface IProvinceTroopsUnitDetailedInfo
{
    int unitId { get; }

    TroopsUnitType type { get; }

    int os { get; }

    float osFraction { get; }

    /// <summary>Another country lent the unit.</summary>
    bool isLended { get; }
}
