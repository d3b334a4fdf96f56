/*
 * Names the kinds of technology among which ScienceTechnologiesFactory chooses. The numbers are
 * written out, so reordering the members does not change them; a new member also needs an arm in
 * the factory.
 */
namespace MapRoom.Economy;

/// <summary>What a technology does once it is researched.</summary>
public enum TechnologyType
{
    IncreaseScienceLevel = 0,
    DecreaseResearchTime = 1,
    DecreaseResearchPrice = 2,
    DecreaseHirePrice = 3,
    DecreaseHireCooldown = 4,
    IncreaseDissolutionResources = 5,
    IncreaseResourcesIncome = 6,
    Military = 7,
    IncreaseMaxDiplomacyPoints = 8,
    IncreaseDiplomacyPointsIncome = 9,
    IncreaseChanceOfSuccessAction = 10,
    ReduceDiplomacyActionPrice = 11,
    ReduceStartWarFatigue = 12,
    Empty = 13,
}
