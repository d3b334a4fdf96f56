namespace MapRoom.Economy;

public sealed class IncreaseDiplomacyActionsSuccessAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.DiplomacyActionSuccessChance)
{
    private readonly DiplomacyAction[]? _actions = ability.parameters.FindList<DiplomacyAction>("diplomacy_action");
    private readonly int _percent = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IDiplomacyActionBonusParameters action && _actions.Covers(action.actionType) ? _percent / 100f : 0;
}
