using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

public sealed class GameExit(IGuiEngine guiEngine, IHost host) : BaseObject, IGameExit
{
    public void LeaveGame(bool confirm)
    {
        if (confirm)
            guiEngine.ShowQuestionDialog("common/ID_EXIT_GAME_QUESTION", localizeQuestion: true, Leave);
        else
            Leave(accepted: true);
    }

    private void Leave(bool accepted)
    {
        if (accepted)
            host.Quit();
    }
}
