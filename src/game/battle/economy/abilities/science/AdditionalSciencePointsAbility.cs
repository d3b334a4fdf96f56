namespace MapRoom.Economy;

/// <summary>More researches at once.</summary>
public sealed class AdditionalSciencePointsAbility(IPassiveAbilityParameters ability, IScienceBonusesRepository bonuses)
    : BonusAbility<ScienceBonusType>(bonuses.Of(ability), BonusMathType.Exact, ScienceBonusType.ScienceLevel)
{
    private readonly int _amount = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class => _amount;
}
