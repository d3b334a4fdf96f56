namespace MapRoom.Economy;

/// <summary>A captured base, and the new turns that must begin before it takes reinforcements.</summary>
internal readonly record struct LockedBase(int provinceId, int cooldown);
