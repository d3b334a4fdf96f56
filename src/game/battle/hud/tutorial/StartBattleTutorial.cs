namespace MapRoom.Hud;

/// <summary>Runs the script: each step is shown, restricts the input and lasts until its condition is met.</summary>
public sealed class StartBattleTutorial(
    ITutorialStepActivator tutorialStepActivator,
    IReadOnlyList<ITutorialStepInputHandler> inputHandlers,
    IReadOnlyList<ITutorialStepCompletedCondition> completedConditions,
    IGuiEngine guiEngine,
    IAsyncProcessor asyncProcessor) : AsyncDataInitializer<IAssetsContainer, IProvincesPropertiesConfig>, IStartBattleTutorial, IDisposable
{
    private ITutorialScenario _startBattleScenario = null!;
    private ITutorialStepInputHandler? _activeInputHandler;

    public ITutorialStep? activeTutorialStep { get; private set; }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IProvincesPropertiesConfig provinces)
    {
        var script = assetsContainer.LoadAssetAsync<TutorialScript>(TutorialScript.Address);
        yield return script;
        var steps = script.Demand().steps.Select(settings => new BattleTutorialStep(settings, provinces));
        _startBattleScenario = new StartBattleTutorialScenario([.. steps]);
        _startBattleScenario.OnStepActivated += (_, step) => StartStep(step);
        tutorialStepActivator.OnTapAnyWherePerformed += HideActiveInputHints;
    }

    public void Run() => asyncProcessor.StartRoutine(RunWhenHudIsOnTop());

    /// <summary>The locks belong to the GUI engine, which outlives the battle.</summary>
    public void Dispose() => _activeInputHandler?.StopInputHandling();

    /// <summary>A dialog that is open already could not be closed under the first step's lock.</summary>
    private IEnumerator RunWhenHudIsOnTop()
    {
        while (guiEngine.topMostWidget is not IBattleHudView)
            yield return null;
        _startBattleScenario.Activate();
    }

    private void StartStep(ITutorialStep step)
    {
        activeTutorialStep = step;
        tutorialStepActivator.Activate(step);
        _activeInputHandler = inputHandlers.First(handler => handler.CanHandleStepInput(step));
        _activeInputHandler.HandleStepInput(step);
        completedConditions.First(condition => condition.ShouldBeSatisfiedFor(step))
            .WaitWhileBeSatisfiedFor(step, () => FinishActiveStep(step));
    }

    private void HideActiveInputHints()
    {
        if (activeTutorialStep != null)
            _activeInputHandler?.HideAdditionalHints(activeTutorialStep);
    }

    private void FinishActiveStep(ITutorialStep step)
    {
        _activeInputHandler?.StopInputHandling();
        _activeInputHandler = null;
        activeTutorialStep = null;
        tutorialStepActivator.Restore();
        _startBattleScenario.DeactivateStep(step);
    }
}
