namespace MapRoom.World;

public interface IDiplomacyBonusesProvider
{
    float GetChanceOfSuccessAction(float basePossibility, DiplomacyAction actionType);

    int GetDiplomacyActionPrice(int basePrice, DiplomacyAction actionType);

    int GetMaxDiplomacyPoints(int basePoints);

    int GetDiplomacyPointsIncome(int basePoints);
}
