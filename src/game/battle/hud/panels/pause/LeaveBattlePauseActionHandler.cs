using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>Back to the menus, after a question. A battle that is won is left through the victory window.</summary>
public sealed class LeaveBattlePauseActionHandler(IBattleExit battleExit, IGuiEngine guiEngine, IVictoryController victoryController)
    : BaseObject, IPauseMenuActionHandler
{
    public PauseMenuAction supportedAction => PauseMenuAction.LeaveBattle;

    public bool actionAvailable => true;

    public void Process() => guiEngine.ShowQuestionDialog("battle/ID_EXIT_TO_MENU_QUESTION", localizeQuestion: true, accepted =>
    {
        if (!accepted)
            return;
        if (victoryController.isMissionFinished)
            victoryController.Show(gameCanBeContinued: true, closedCallback: null);
        else
            battleExit.ExitBattleRegime();
    });
}
