using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ReinforcementsCooldownDecreaseAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.Exact, EconomyBonusType.ReinforcementsCooldown)
{
    private readonly TroopsUnitType[]? _unitTypes = ability.parameters.FindList<TroopsUnitType>("unit_type");
    private readonly float _turns = ability.parameters.Get<float>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsCooldownBonusParameters offer && _unitTypes.Covers(offer.unitsType) ? GetFinalBonusValue(-_turns) : 0;
}
