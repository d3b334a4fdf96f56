namespace MapRoom.Economy;

/// <summary>More researches at once.</summary>
public sealed class AdditionalSciencePointsAbility(IPassiveAbilityParameters ability, IScienceBonusesRepository bonuses)
    : BonusAbility<ScienceBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, ScienceBonusType.ScienceLevel);
