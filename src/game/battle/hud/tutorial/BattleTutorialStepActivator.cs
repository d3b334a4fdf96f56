using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class BattleTutorialStepActivator(
    IMapViewCamera mapViewCamera, IAsyncProcessor asyncProcessor, ITutorialHighlight tutorialHighlight)
    : AsyncDataInitializer<IAssetsContainer, Stage>, ITutorialStepActivator, IDisposable
{
    private const float CameraMoveSeconds = 0.5f;

    private BattleTutorialCanvas _canvas = null!;
    private ITutorialStep? _activeStep;
    private Routine? _showing;

    public event TapAnyWherePerformedDelegate? OnTapAnyWherePerformed;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, Stage stage)
    {
        var template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_tutorial_canvas");
        yield return template;
        _canvas = template.Demand().Create<BattleTutorialCanvas>(stage.Root);
        _canvas.OnRestoreStepInitialState += ShowActiveStepAgain;
        _canvas.OnTapAnyWhere += () => OnTapAnyWherePerformed?.Invoke();
    }

    public void Activate(ITutorialStep tutorialStep)
    {
        _activeStep = tutorialStep;
        LockUserInput();
        _showing = asyncProcessor.StartRoutine(ShowAfterDelay(tutorialStep));
    }

    public void LockUserInput() => _canvas.LockInput();

    /// <summary>A step may end before it is fully shown; its routine must not continue into the next step.</summary>
    public void Restore()
    {
        _showing?.Stop();
        if (_activeStep != null)
            tutorialHighlight.RemoveObjectsHighlightFor(_activeStep);
        _canvas.Hide();
        _activeStep = null;
    }

    public void Dispose() => _canvas?.Node.Destroy();

    private void ShowActiveStepAgain()
    {
        if (_activeStep == null)
            return;
        LockUserInput();
        _showing = asyncProcessor.StartRoutine(ShowInitialState(_activeStep, restore: true));
    }

    private IEnumerator ShowAfterDelay(ITutorialStep step)
    {
        yield return new Seconds(step.delayBeforeActivation);
        tutorialHighlight.HighlightObjectsFor(step);
        yield return ShowInitialState(step, restore: false);
    }

    private IEnumerator ShowInitialState(ITutorialStep step, bool restore)
    {
        var mayMoveCamera = restore || !step.startWithHiddenDescription;
        if (mayMoveCamera && mapViewCamera.currentZoomLevel != step.desiredZoomLevel)
            yield return ZoomTo(step.desiredZoomLevel);
        if (mayMoveCamera && step.moveCameraToStepActionsLocation)
            yield return MoveCameraFor(step);
        _canvas.ShowDescriptionAndHintsFor(step, restore);
    }

    private Until ZoomTo(MapViewCameraZoomLevel level)
    {
        var isAdjusted = false;
        mapViewCamera.SetZoomLevel(level, () => isAdjusted = true);
        return new Until(() => isAdjusted);
    }

    private Until MoveCameraFor(ITutorialStep step)
    {
        var hasArrived = false;
        mapViewCamera.StopAutoScroll();
        mapViewCamera.MoveTo(step.stepActionsLocation, CameraMoveSeconds, delay: 0)
            .InvokeWhenDestinationPositionAchieved(() => hasArrived = true);
        return new Until(() => hasArrived);
    }
}
