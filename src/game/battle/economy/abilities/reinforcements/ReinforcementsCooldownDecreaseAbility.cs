using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ReinforcementsCooldownDecreaseAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.Exact, EconomyBonusType.ReinforcementsCooldown)
{
    private readonly TroopsUnitType[]? _unitTypes = ability.parameters.FindList<TroopsUnitType>("unit_type");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsCooldownBonusParameters offer && _unitTypes.Covers(offer.unitsType) ? GetFinalBonusValue(-amount) : 0;
}
