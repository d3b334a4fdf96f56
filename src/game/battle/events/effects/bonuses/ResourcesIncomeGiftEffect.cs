namespace MapRoom.Events;

/// <summary>Adds a share of what the other subject earns in each turn; the other loses nothing.</summary>
public sealed class ResourcesIncomeGiftEffect(
    IEventEffectInfo effectInfo,
    ResourcesEffectParameters parameters,
    IEconomyBonusesRepository bonusesRepository,
    IPlayersTurnIncomeCounter playersTurnIncomeCounter,
    IInterpreter interpreter) : BaseEconomyBonusEventEffect(effectInfo, parameters, bonusesRepository, interpreter)
{
    protected override IBonus CreateBonus(float share) => new ResourcesCountryBonus(playersTurnIncomeCounter, share, effectInfo.subject2);

    private sealed class ResourcesCountryBonus(IPlayersTurnIncomeCounter incomeCounter, float share, IReadOnlyList<IPlayer> givers) : IBonus
    {
        private bool _isBeingComputed;

        public string bonusSource => "event_gift";

        public BonusMathType mathType => BonusMathType.Exact;

        /// <summary>A giver's income may hold a gift from the receiver; that recursion ends here.</summary>
        public float GetBonus<P>(P? parameters) where P : class
        {
            if (_isBeingComputed)
                return 0;
            _isBeingComputed = true;
            var income = givers.Sum(incomeCounter.GetTurnIncomeFor);
            _isBeingComputed = false;
            return BonusRounding.Up(income * share);
        }
    }
}
