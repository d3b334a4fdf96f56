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
    protected override IBonus CreateBonus(HashSet<string> reinforcementsIds, int changeValue) =>
        new ReinforcementsCooldownCountryBonus(reinforcementsIds, changeValue);

    private sealed class ReinforcementsCooldownCountryBonus(HashSet<string> reinforcementsIds, int turns)
        : EventBonus(BonusMathType.Exact, turns)
    {
        protected override bool Concerns(object? parameters) =>
            parameters is IReinforcementsCooldownBonusParameters offer && reinforcementsIds.Contains(offer.reinforcementsId);
    }
}
