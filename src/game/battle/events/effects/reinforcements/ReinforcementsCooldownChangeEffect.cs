using MapRoom.Economy;

namespace MapRoom.Events;

public sealed class ReinforcementsCooldownChangeEffect(
    IEventEffectInfo effectInfo,
    ReinforcementsEffectParametersWithMinMax parameters,
    IReinforcementsRepository offers,
    IRandom random,
    IEconomyBonusesRepository bonuses,
    ITroopsUnitsFactory units)
    : ReinforcementsEconomyBonusEffect(EconomyBonusType.ReinforcementsCooldown, effectInfo, parameters, offers, random, bonuses, units)
{
    protected override IBonus CreateBonus(HashSet<string> reinforcementsIds, int changeValue) => new EventBonus(
        BonusMathType.Exact, changeValue,
        asked => asked is IReinforcementsCooldownBonusParameters offer && reinforcementsIds.Contains(offer.reinforcementsId));
}
