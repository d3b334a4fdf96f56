namespace MapRoom.World;

public sealed class DiplomacyBonusesProvider : BonusesProvider<DiplomacyBonusType>, IDiplomacyBonusesProvider, IDiplomacyBonusesRegistrator
{
    public float GetChanceOfSuccessAction(float basePossibility, DiplomacyAction actionType) =>
        GetFinalValue<IDiplomacyActionBonusParameters>(
        DiplomacyBonusType.DiplomacyActionSuccessChance, basePossibility, new DiplomacyActionBonusParameters(actionType));

    public int GetDiplomacyActionPrice(int basePrice, DiplomacyAction actionType) =>
        BonusRounding.Down(GetFinalValue<IDiplomacyActionBonusParameters>(
        DiplomacyBonusType.DiplomacyActionPrice, basePrice, new DiplomacyActionBonusParameters(actionType)));

    public int GetMaxDiplomacyPoints(int basePoints) => BonusRounding.Up(GetFinalValue(DiplomacyBonusType.MaxDiplomacyPoints, basePoints));

    public int GetDiplomacyPointsIncome(int basePoints) =>
        BonusRounding.Up(GetFinalValue(DiplomacyBonusType.DiplomacyPointsIncome, basePoints));

    public float GetDiplomacyActionBonus(DiplomacyBonusType bonusType, string source, DiplomacyAction actionType) =>
        GetBonusValue<IDiplomacyActionBonusParameters>(bonusType, source, new DiplomacyActionBonusParameters(actionType));
}
