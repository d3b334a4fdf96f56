namespace MapRoom.Economy;

/// <summary>Readiness has one registry for all countries, so the bonus asks whose readiness changes.</summary>
public sealed class ReduceStartWarFatigueTechnology(
    ITechnologyParameters parameters, IInterpreter interpreter, IReadinessBonusesRepository bonusesRepository)
    : BonusTechnology<ReadinessChangeAction>(
        parameters, bonusesRepository, interpreter,
        ReadinessChangeAction.StartWar, BonusMathType.Exact, "science/ID_REDUCE_START_WAR_FATIGUE")
{
    private readonly int _countryId = parameters.countryId;

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReadinessActionBonusParameters change && change.toCountryId == _countryId ? finalValue : 0;
}
