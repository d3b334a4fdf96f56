using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>One factor in place of all bonuses on one kind of change of the owner's readiness.</summary>
public sealed class GlobalFatigueFactorAbility : BaseObject
{
    public GlobalFatigueFactorAbility(IPassiveAbilityParameters ability, IFatigueFactorsRepository factors) => factors.AddOverrideFactors(
        ability.countryId, ability.parameters.Get<ReadinessChangeAction>("readiness_action"), ability.parameters.Get<float>("factor"));
}
