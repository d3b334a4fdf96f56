namespace MapRoom.Economy;

/// <summary>One offer of troops that a country may buy.</summary>
public interface IReinforcements
{
    string id { get; }

    ReinforcementsType type { get; }

    TroopsUnitType unitsType { get; }

    int unitsTotal { get; }

    /// <summary>With the country's bonuses of the moment.</summary>
    int hirePrice { get; }

    /// <summary>0 when the offer can be bought.</summary>
    int turnsTillUnlock { get; set; }

    /// <summary>How many events block the offer. They restore their blocks themselves, so it is not saved.</summary>
    int blockedCount { get; set; }
}
