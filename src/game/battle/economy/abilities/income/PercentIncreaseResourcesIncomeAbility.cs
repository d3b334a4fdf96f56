using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>A percentage that is drawn anew whenever the income is counted.</summary>
public sealed class PercentIncreaseResourcesIncomeAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IEconomyBonusesRepository bonuses, IRandom random)
    : DiplomacyStatePassiveAbility<EconomyBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.ModPercent, EconomyBonusType.ResourcesIncome)
{
    private readonly int _min = ability.parameters.Get<int>("min");
    private readonly int _max = ability.parameters.Get<int>("max");

    public override string bonusSource => "passive_ability_percent";

    public override float GetBonus<P>(P? parameters) where P : class => GetFinalBonusValue(random.Between(_min, _max + 1) / 100f);
}
