using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>
/// Back to the menus, after a question. A battle that is won is left through the victory window. One that the replay has yet to show
/// as lost cannot be continued, so the player learns of the defeat here.
/// </summary>
public sealed class LeaveBattlePauseActionHandler(
    IBattleExit battleExit, IGuiEngine guiEngine, IVictoryController victoryController, IEndGameTracker endGameTracker,
    IDefeatController defeatController) : BaseObject, IPauseMenuActionHandler
{
    public PauseMenuAction supportedAction => PauseMenuAction.LeaveBattle;

    public bool actionAvailable => true;

    public void Process() => guiEngine.ShowQuestionDialog("battle/ID_EXIT_TO_MENU_QUESTION", localizeQuestion: true, accepted =>
    {
        if (!accepted)
            return;
        if (victoryController.isMissionFinished)
            victoryController.Show(gameCanBeContinued: true, closedCallback: null);
        else if (endGameTracker is { userFailedBattle: true, userWonBattle: false })
            defeatController.Show();
        else
            battleExit.ExitBattleRegime();
    });
}
