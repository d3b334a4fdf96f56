/*
 * Quits through the host, at once or after a question dialog whose answer comes back to Leave. The
 * question is picked when it is asked: a savingProblem that is not null selects the unsaved-game
 * text.
 */
using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

public sealed class GameExit(IGuiEngine guiEngine, IHost host, IBattleProgressStorage progress) : BaseObject, IGameExit
{
    private string question => progress.savingProblem == null ? "common/ID_EXIT_GAME_QUESTION" : "common/ID_EXIT_UNSAVED_GAME_QUESTION";

    public void LeaveGame(bool confirm)
    {
        if (confirm)
            guiEngine.ShowQuestionDialog(question, localizeQuestion: true, Leave);
        else
            Leave(accepted: true);
    }

    private void Leave(bool accepted)
    {
        if (accepted)
            host.Quit();
    }
}
