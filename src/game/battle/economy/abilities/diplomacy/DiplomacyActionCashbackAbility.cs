using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>A share of an action's diplomacy points comes back.</summary>
public sealed class DiplomacyActionCashbackAbility : BaseObject
{
    private readonly IUserDiplomacyActionsAplicator _aplicator;
    private readonly int _percent;

    public DiplomacyActionCashbackAbility(
        IPassiveAbilityParameters ability, ISuccessDiplomacyActionsProvider actions,
        IUserDiplomacyActionsAplicator diplomacyActionsAplicator)
    {
        _aplicator = diplomacyActionsAplicator;
        _percent = ability.parameters.Get<int>("amount");
        if (ability.countryId != actions.userCountryId)
            return;
        if (ability.parameters.Get<DiplomacyActionType>("type") == DiplomacyActionType.Any)
            actions.OnDiplomacyActionRefused += TryApplyCashback;
        actions.OnDiplomacyActionPerformed += TryApplyCashback;
        actions.OnAcceptOffer += TryApplyCashback;
    }

    private void TryApplyCashback(DiplomacyAction action, int countryId) =>
        _aplicator.currentDiplomacyPoints += BonusRounding.Up(_percent / 100f * _aplicator.GetPriceFor(action));
}
