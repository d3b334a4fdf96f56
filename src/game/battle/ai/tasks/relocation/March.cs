namespace MapRoom.Ai;

/// <summary>Units that leave a province for the first of the destinations that have room.</summary>
internal sealed record March(int sourceProvinceId, List<int> destinations, List<IPlayerArmyTroopsUnit> units);
