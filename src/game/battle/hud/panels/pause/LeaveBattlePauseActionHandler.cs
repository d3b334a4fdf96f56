using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>
/// Back to the menus, after a question. A battle that is won is left through the victory window, and a lost one through its message,
/// also while the replay has yet to show how it ended.
/// </summary>
public sealed class LeaveBattlePauseActionHandler(
    IBattleExit battleExit, IGuiEngine guiEngine, IVictoryController victoryController, IEndGameTracker endGameTracker,
    IDefeatController defeatController, IBattleProgressStorage progress) : BaseObject, IPauseMenuActionHandler
{
    public PauseMenuAction supportedAction => PauseMenuAction.LeaveBattle;

    public bool actionAvailable => true;

    private string question => endGameTracker switch
    {
        { userWonBattle: true } => "battle/ID_EXIT_WON_BATTLE_QUESTION",
        { userFailedBattle: true } => "battle/ID_EXIT_LOST_BATTLE_QUESTION",
        _ => progress.savingProblem == null ? "battle/ID_EXIT_TO_MENU_QUESTION" : "battle/ID_EXIT_UNSAVED_BATTLE_QUESTION",
    };

    public void Process() => guiEngine.ShowQuestionDialog(question, localizeQuestion: true, accepted =>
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
