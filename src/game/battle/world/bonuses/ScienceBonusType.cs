namespace MapRoom.World;

public enum ScienceBonusType
{
    ScienceLevel = 0,
    TechnologiesPrice = 1,
    TechnologiesResearchTime = 2,
}
