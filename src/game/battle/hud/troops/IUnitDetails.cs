namespace MapRoom.Hud;

/// <summary>What the window about one unit says.</summary>
public interface IUnitDetails
{
    TroopsUnitType unitType { get; }

    string title { get; }

    string description { get; }

    int os { get; }

    float osFraction { get; }

    IReadOnlyList<(string name, int value)> parameters { get; }
}
