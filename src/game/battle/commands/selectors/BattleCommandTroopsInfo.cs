namespace MapRoom.Commands;

public sealed record BattleCommandTroopsInfo(
    TroopsUnitType type, int os, float osFraction, int unitId, bool isSelected, bool isLended) : IBattleCommandTroopsInfo;
