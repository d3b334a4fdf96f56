using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ReinforcementsPriceDecreaseAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.BasePercent, EconomyBonusType.ReinforcementsHirePrice)
{
    private readonly TroopsUnitType[] _unitTypes = ability.parameters.GetList<TroopsUnitType>("unit_type");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsHirePriceBonusParameters offer && _unitTypes.Covers(offer.unitsType)
            ? GetFinalBonusValue(-amount / 100)
            : 0;
}
