using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>
/// Lends planes from the pool, launches them one by one and sees to it that each goes back. Returns and crashes run on the
/// planes themselves, since the airfield's item may be hidden before they end.
/// </summary>
public abstract class FormationAnimator(FlightSettings settings) : BaseBehaviour
{
    private ILookRandom _random = null!;
    private ITroopsUnits3DModelsBuffer _unitsModelsBuffer = null!;
    private Routine? _attackRoutine;

    public bool animationActive => currentState.activeModels.Count > 0;

    protected AirAttackAnimationState currentState { get; } = new();

    protected abstract bool showsExplosions { get; }

    [Inject]
    public void Construct(ILookRandom random, ITroopsUnits3DModelsBuffer buffer)
    {
        _random = random;
        _unitsModelsBuffer = buffer;
    }

    /// <summary>Nobody takes off any more, and all planes fly home.</summary>
    public void StopAnimation()
    {
        _attackRoutine?.Stop();
        currentState.planesInAnimation = currentState.bombersInAnimation = 0;
        while (animationActive)
            SendHome(0);
    }

    /// <summary>Ends the take-offs and brings down the oldest plane of each of the types.</summary>
    public void ShowDeathOf(IReadOnlyList<TroopsUnitType> unitTypes)
    {
        _attackRoutine?.Stop();
        foreach (var unitType in unitTypes)
            if (currentState.activeModels.FindIndex(plane => plane.unitType == unitType) is var index and >= 0)
                Crash(index);
    }

    protected void Prepare(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsSetType troopsSet, int unitsTotal)
    {
        currentState.airportPosition = fromWorldPosition;
        currentState.targetPosition = toWorldPosition;
        currentState.troopsSet = troopsSet;
        currentState.planesInAnimation = Math.Min(settings.maxPlanesAmount, unitsTotal);
    }

    /// <summary>Take-offs that are under way go on with the new numbers.</summary>
    protected void StartTakeOffs()
    {
        if (_attackRoutine is not { IsDone: false })
            _attackRoutine = StartRoutine(AddPlanesToAttack());
    }

    /// <summary>Called before each take-off and after the last one.</summary>
    protected virtual void SyncActiveModels()
    {
    }

    /// <summary>Each plane has a height of its own over the target, so that none flies through another.</summary>
    protected float GetHeight(int planeIndex) => currentState.targetPosition.Y + settings.maxFlyHeight
        - (settings.maxFlyHeight - settings.minFlyHeight) / settings.maxPlanesAmount * planeIndex;

    protected int CountPlanes(TroopsUnitType planeType) => currentState.activeModels.Count(plane => plane.unitType == planeType);

    protected void SendHome(int planeIndex)
    {
        var plane = Take(planeIndex);
        plane.model.FlyToAirPort(currentState.airportPosition, () => _unitsModelsBuffer.ReleaseModel(plane));
    }

    private void Crash(int planeIndex)
    {
        var plane = Take(planeIndex);
        plane.model.ShowCrashAnimation(() => _unitsModelsBuffer.ReleaseModel(plane));
    }

    private BufferedTroopsUnitModel Take(int planeIndex)
    {
        var plane = currentState.activeModels[planeIndex];
        currentState.activeModels.RemoveAt(planeIndex);
        return plane;
    }

    private IEnumerator AddPlanesToAttack()
    {
        SyncActiveModels();
        while (currentState.activeModels.Count < currentState.planesInAnimation)
        {
            Launch();
            yield return new Seconds(_random.Between(settings.minPauseBetweenPlanes, settings.maxPauseBetweenPlanes));
            SyncActiveModels();
        }
    }

    /// <summary>Fighters take off first.</summary>
    private void Launch()
    {
        var state = currentState;
        var plane = CountPlanes(TroopsUnitType.Fighter) < state.fightersInAnimation
            ? _unitsModelsBuffer.GetModelFor(state.troopsSet, TroopsUnitType.Fighter, state.fightersLevel)
            : _unitsModelsBuffer.GetModelFor(state.troopsSet, TroopsUnitType.Bomber, state.bombersLevel);
        plane.model.StartFly(state.airportPosition, state.targetPosition, GetHeight(state.activeModels.Count), showsExplosions);
        state.activeModels.Add(plane);
    }
}
