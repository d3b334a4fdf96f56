namespace MapRoom.Economy;

/// <summary>A live view of one of the user's offers; only the level is that of the moment it was made.</summary>
public interface IReinforcementStateInfo
{
    string reinforcementsId { get; }

    ReinforcementsType reinforcementsType { get; }

    TroopsUnitType unitsType { get; }

    string unitsName { get; }

    int unitsLevel { get; }

    int unitsTotal { get; }

    int hirePrice { get; }

    int turnsTillUnlock { get; }

    bool isBlocked { get; }
}
