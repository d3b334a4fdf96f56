using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>
/// Back to the menus, after a question. A battle that is won is left through the victory window, and a lost one through its message,
/// also while the replay has yet to show how it ended.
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
        if (endGameTracker.userWonBattle)
            victoryController.Show(gameCanBeContinued: true, closedCallback: null);
        else if (endGameTracker.userFailedBattle)
            defeatController.Show();
        else
            battleExit.ExitBattleRegime();
    });
}
