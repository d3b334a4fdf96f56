namespace MapRoom.Economy;

public sealed class IncreaseDissolutionDivisionsResPassiveAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses)
    : BonusAbility<EconomyBonusType>(ability, bonuses.Of(ability), BonusMathType.ModPercent, EconomyBonusType.DissolutionResources)
{
    private readonly TroopsBranch[]? _branches = ability.parameters.FindList<TroopsBranch>("branch");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsDissolutionBonusParameters unit && _branches.Covers(unit.branch) ? amount / 100 : 0;
}
