namespace MapRoom.Economy;

internal sealed record ReinforcementsDetailedInfo(
    TroopsUnitType unitsType,
    string unitsTitle,
    int unitsLevel,
    int turnsTillUnlock,
    int buyPrice,
    IReadOnlyList<ITroopsUnitParameterInfo> unitParameters,
    bool isBlocked,
    bool arrivesAnywhere) : IReinforcementsDetailedInfo;
