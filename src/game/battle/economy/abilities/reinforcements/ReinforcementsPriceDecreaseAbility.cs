using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ReinforcementsPriceDecreaseAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.BasePercent, EconomyBonusType.ReinforcementsHirePrice)
{
    private readonly TroopsUnitType[] _unitTypes = ability.parameters.GetList<TroopsUnitType>("unit_type");
    private readonly float _percent = ability.parameters.Get<float>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsHirePriceBonusParameters offer && _unitTypes.Covers(offer.unitsType)
            ? GetFinalBonusValue(-_percent / 100)
            : 0;
}
