namespace MapRoom.Economy;

public sealed class IncreaseDiplomacyActionsSuccessAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(
        ability, bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.DiplomacyActionSuccessChance)
{
    private readonly DiplomacyAction[]? _actions = ability.parameters.FindList<DiplomacyAction>("diplomacy_action");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IDiplomacyActionBonusParameters action && _actions.Covers(action.actionType) ? amount / 100 : 0;
}
