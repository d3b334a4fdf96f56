namespace MapRoom.Hud;

/// <summary>There is nothing to tell yet, so the action cannot be used.</summary>
public sealed class ShowGameInfoPauseActionHandler(IGuiEngine guiEngine) : BaseObject, IPauseMenuActionHandler
{
    public PauseMenuAction supportedAction => PauseMenuAction.ShowGameInfo;

    public bool actionAvailable => false;

    public void Process() => guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true);
}
