namespace MapRoom.Hud;

internal sealed record UnitDetails(
    int unitId,
    TroopsUnitType unitType,
    string title,
    string description,
    int os,
    float osFraction,
    IReadOnlyList<(string name, int value)> parameters) : IUnitDetails;
