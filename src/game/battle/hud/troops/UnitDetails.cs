namespace MapRoom.Hud;

internal sealed record UnitDetails(
    TroopsUnitType unitType,
    string title,
    string description,
    int os,
    float osFraction,
    IReadOnlyList<(string name, int value)> parameters) : IUnitDetails;
