namespace MapRoom.Ai;

public readonly record struct RelocatedUnit(IPlayerArmyTroopsUnit unit, int provinceId);
