namespace MapRoom.Economy;

/// <summary>Each diplomatic success raises the readiness for war.</summary>
public sealed class DiplomacyActionReadinessRewardAbility : BaseObject
{
    private readonly IPlayer _player;
    private readonly int _amount;

    public DiplomacyActionReadinessRewardAbility(IPassiveAbilityParameters ability, ISuccessDiplomacyActionsProvider actions)
    {
        _player = ability.player;
        _amount = ability.parameters.Get<int>("amount");
        if (ability.countryId != actions.userCountryId)
            return;
        actions.OnDiplomacyActionPerformed += ApplyReward;
        actions.OnAcceptOffer += ApplyReward;
    }

    private void ApplyReward(DiplomacyAction action, int countryId) => _player.readiness += _amount;
}
