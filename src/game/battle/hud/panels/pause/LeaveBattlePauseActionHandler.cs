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

    /// <summary>A mission that is won cannot be continued from the menus.</summary>
    private string question =>
        victoryController.isMissionFinished ? "battle/ID_EXIT_WON_BATTLE_QUESTION" : "battle/ID_EXIT_TO_MENU_QUESTION";

    public void Process() => guiEngine.ShowQuestionDialog(question, localizeQuestion: true, accepted =>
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
