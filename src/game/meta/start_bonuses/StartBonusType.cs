namespace MapRoom.Meta;

public enum StartBonusType
{
    AdditionalUnits = 0,
    LevelUpUnits = 1,
    ScienceTechnology = 2,
    DiplomacyPoints = 3,
    Resources = 4,
}
