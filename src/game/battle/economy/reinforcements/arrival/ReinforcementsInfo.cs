namespace MapRoom.Economy;

/// <summary>Bought units of one type: with the province chosen for them while they wait, or with the one where they arrived.</summary>
public sealed record ReinforcementsInfo(
    int playerCountryId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);
