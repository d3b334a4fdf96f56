namespace MapRoom.Commands;

/// <summary>A unit that fell in combat, as it is remembered.</summary>
public sealed record KilledUnit(
    TroopsUnitType unitType,
    TroopsBranch troopsBranch,
    int ownerCountryId,
    int killerCountryId,
    int provinceId,
    int experience);
