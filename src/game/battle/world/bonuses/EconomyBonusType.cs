namespace MapRoom.World;

public enum EconomyBonusType
{
    ResourcesIncome = 0,
    DissolutionResources = 1,
    ReinforcementsCooldown = 2,
    ReinforcementsHirePrice = 3,
}
