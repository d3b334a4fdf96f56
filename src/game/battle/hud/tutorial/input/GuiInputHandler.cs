namespace MapRoom.Hud;

public sealed class GuiInputHandler(IGuiEngine guiEngine, IUserCommandsHandler userCommandsHandler, IUserTroopsMover troopsMover)
    : BaseTutorialInputHandler(guiEngine, userCommandsHandler, troopsMover)
{
    public override bool CanHandleStepInput(ITutorialStep step) => step.inputHandlerTarget == TutorialInputTarget.Gui;

    protected override string GetGuiInputAllowedControlPath(ITutorialStep step) =>
        TutorialScript.Parse<Settings>(step.inputHandlerSettings).path;

    /// <param name="path">The one control that may be pressed.</param>
    public sealed record Settings(string path);
}
