namespace MapRoom.Economy;

public sealed class DiplomacyPointsIncomePassiveAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.DiplomacyPointsIncome);
