namespace MapRoom.World;

/// <summary>What all players have in common, whoever plays them.</summary>
public abstract class Player : BaseObject, IPlayer
{
    protected Player(ICountry country, IProvincesFiltersFactory provincesFiltersFactory)
    {
        this.country = country;
    }

    public event PlayerTurnEndedDelegate? OnMovesCompleted;
    public event PlayerResourcesAmountChangedDelegate? OnResourcesAmountChanged;
    public event PlayerReadinessChangedDelegate? OnReadinessChanged;
    public event PlayerDestroyedDelegate? OnDestroyed;
    public event PlayerDestroyedDelegate? OnDestroyedByFatigue;

    public virtual string behaviorPreset => "";

    public ICountry country { get; }

    public abstract PlayerControllerType controllerType { get; }

    public abstract int resourcesLimit { get; }

    public abstract int maxTurnIncome { get; }

    public virtual void FinishMoves() => OnMovesCompleted?.Invoke();
}
