namespace MapRoom.Economy;

/// <summary>When an ability is in force.</summary>
public enum DiplomacyStateType
{
    Peace = 0,
    War = 1,
    NoAllies = 2,
    Always = 3,
}
