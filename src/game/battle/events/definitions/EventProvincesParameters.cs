namespace MapRoom.Events;

/// <summary>Which provinces an effect takes; -1 switches a filter by index off.</summary>
public sealed record EventProvincesParameters(
    int[] specificProvincesIds,
    bool isKey,
    bool isStrategical,
    bool isArmed,
    bool isOcean,
    int ownerIndex,
    int neighbourIndex,
    int divisionsOwnerIndex,
    int minAmount,
    int maxAmount);
