using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class DiplomacyActionsDiscountAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IDiplomacyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<DiplomacyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.BasePercent, DiplomacyBonusType.DiplomacyActionPrice)
{
    private readonly DiplomacyAction[]? _actions = ability.parameters.FindList<DiplomacyAction>("diplomacy_action");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IDiplomacyActionBonusParameters action && _actions.Covers(action.actionType)
            ? GetFinalBonusValue(-amount / 100)
            : 0;
}
