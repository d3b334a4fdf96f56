namespace MapRoom.Economy;

public sealed class IncreaseDissolutionDivisionsResPassiveAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses)
    : BonusAbility<EconomyBonusType>(bonuses.Of(ability), BonusMathType.ModPercent, EconomyBonusType.DissolutionResources)
{
    private readonly TroopsBranch[]? _branches = ability.parameters.FindList<TroopsBranch>("branch");
    private readonly int _percent = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsDissolutionBonusParameters unit && _branches.Covers(unit.branch) ? _percent / 100f : 0;
}
