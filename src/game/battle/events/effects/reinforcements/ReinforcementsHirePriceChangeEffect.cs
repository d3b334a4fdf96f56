using MapRoom.Economy;

namespace MapRoom.Events;

public sealed class ReinforcementsHirePriceChangeEffect(
    IEventEffectInfo effectInfo,
    ReinforcementsEffectParametersWithMinMax parameters,
    IReinforcementsRepository offers,
    IRandom random,
    IEconomyBonusesRepository bonuses,
    ITroopsUnitsFactory units)
    : ReinforcementsEconomyBonusEffect(EconomyBonusType.ReinforcementsHirePrice, effectInfo, parameters, offers, random, bonuses, units)
{
    protected override IBonus CreateBonus(HashSet<string> reinforcementsIds, int changeValue) =>
        new ReinforcementsHirePriceCountryBonus(reinforcementsIds, changeValue / 100f);

    private sealed class ReinforcementsHirePriceCountryBonus(HashSet<string> reinforcementsIds, float share)
        : EventBonus(BonusMathType.BasePercent, share)
    {
        protected override bool Concerns(object? parameters) =>
            parameters is IReinforcementsHirePriceBonusParameters offer && reinforcementsIds.Contains(offer.reinforcementsId);
    }
}
