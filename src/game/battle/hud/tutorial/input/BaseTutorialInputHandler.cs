namespace MapRoom.Hud;

/// <summary>Locks the map, all windows and the back key; a subclass opens what its steps need.</summary>
public abstract class BaseTutorialInputHandler(IGuiEngine guiEngine, IUserCommandsHandler userCommandsHandler, IUserTroopsMover troopsMover)
    : BaseObject, ITutorialStepInputHandler
{
    private IGuiControlsUnlock? _guiControlsUnlock;

    public abstract bool CanHandleStepInput(ITutorialStep step);

    public void HandleStepInput(ITutorialStep step)
    {
        userCommandsHandler.SetInputFilter(GetMapInputFilter(step));
        _guiControlsUnlock = guiEngine.AllowInputOnlyFor(GetGuiInputAllowedControlPath(step));
        guiEngine.AllowBackButtonProcess(false);
        troopsMover.SetAllowedMovesDirections(GetAllowedTroopsCommandsDirections(step));
        if (!step.startWithHiddenDescription)
            ShowAdditionalHints(step);
    }

    public void StopInputHandling()
    {
        _guiControlsUnlock?.UnlockGuiInput();
        _guiControlsUnlock = null;
        userCommandsHandler.SetInputFilter(null);
        troopsMover.SetAllowedMovesDirections(null);
        guiEngine.AllowBackButtonProcess(true);
    }

    public virtual void HideAdditionalHints(ITutorialStep step)
    {
    }

    protected virtual IUserCommandsFilter GetMapInputFilter(ITutorialStep step) => new UserMapInputFilter(provincesToTap: []);

    protected virtual string GetGuiInputAllowedControlPath(ITutorialStep step) => "";

    protected virtual IReadOnlyList<(int, int)>? GetAllowedTroopsCommandsDirections(ITutorialStep step) => null;

    protected virtual void ShowAdditionalHints(ITutorialStep step)
    {
    }
}
