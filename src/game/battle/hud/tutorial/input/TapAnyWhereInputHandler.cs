namespace MapRoom.Hud;

public sealed class TapAnyWhereInputHandler(IGuiEngine guiEngine, IUserCommandsHandler userCommandsHandler, IUserTroopsMover troopsMover)
    : BaseTutorialInputHandler(guiEngine, userCommandsHandler, troopsMover)
{
    public override bool CanHandleStepInput(ITutorialStep step) => step.inputHandlerTarget == TutorialInputTarget.TapAnyWhere;
}
