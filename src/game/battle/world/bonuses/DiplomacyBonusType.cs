namespace MapRoom.World;

public enum DiplomacyBonusType
{
    MaxDiplomacyPoints = 0,
    DiplomacyPointsIncome = 1,
    DiplomacyActionSuccessChance = 2,
    DiplomacyActionPrice = 3,
}
