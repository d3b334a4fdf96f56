namespace MapRoom.Hud;

public delegate void PauseMenuActionActivatedDelegate(PauseMenuAction action);

public interface IPauseView : IDisposable
{
    event PauseMenuActionActivatedDelegate OnPauseMenuActionActivated;

    void SyncActionsState(IReadOnlyDictionary<PauseMenuAction, bool> states);

    void SyncTogglesState(IReadOnlyDictionary<PauseMenuSetting, bool> states);

    void Show();
}
