namespace MapRoom.Economy;

/// <summary>A snapshot of one offer with the strengths of its units.</summary>
public interface IReinforcementsDetailedInfo
{
    TroopsUnitType unitsType { get; }

    string unitsTitle { get; }

    int unitsLevel { get; }

    int turnsTillUnlock { get; }

    int buyPrice { get; }

    IReadOnlyList<ITroopsUnitParameterInfo> unitParameters { get; }

    bool isBlocked { get; }

    /// <summary>Its units need no base to arrive at.</summary>
    bool arrivesAnywhere { get; }
}
