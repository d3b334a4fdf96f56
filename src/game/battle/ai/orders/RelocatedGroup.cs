namespace MapRoom.Ai;

/// <summary>The units that leave one province together.</summary>
public readonly record struct RelocatedGroup(int provinceId, List<IPlayerArmyTroopsUnit> units);
