namespace MapRoom.Hud;

internal sealed record ProvinceTroopsUnitDetailedInfo(int unitId, TroopsUnitType type, int os, float osFraction, bool isLended)
    : IProvinceTroopsUnitDetailedInfo;
