namespace MapRoom.Ai;

/// <summary>Units of one province that take part in an attack.</summary>
public readonly record struct SupportProvince(int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units, float strength);
