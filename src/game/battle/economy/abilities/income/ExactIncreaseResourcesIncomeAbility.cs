using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ExactIncreaseResourcesIncomeAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(ability, relations, bonuses.Of(ability), BonusMathType.Exact,
        EconomyBonusType.ResourcesIncome)
{
    private readonly ICountriesRelationsProvider _relations = relations;
    private readonly ExactResourcesBonusModifier _modifier = ability.parameters.Get<ExactResourcesBonusModifier>("modifier");

    public override string bonusSource => "passive_ability_exact";

    private int multiplier => _modifier == ExactResourcesBonusModifier.CountriesInWar
        ? _relations.allCountriesDiplomacies.Count(static country => country.alliance.hasEnemies)
        : 1;

    public override float GetBonus<P>(P? parameters) where P : class => GetFinalBonusValue(amount) * multiplier;
}
