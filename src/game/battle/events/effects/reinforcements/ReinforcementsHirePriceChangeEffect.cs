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
    protected override IBonus CreateBonus(HashSet<string> reinforcementsIds, int changeValue) => new EventBonus(
        BonusMathType.BasePercent, changeValue / 100f,
        asked => asked is IReinforcementsHirePriceBonusParameters offer && reinforcementsIds.Contains(offer.reinforcementsId));
}
