namespace MapRoom.Economy;

public sealed class MaxDiplomacyPointsPassiveAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.MaxDiplomacyPoints);
