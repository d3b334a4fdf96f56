namespace MapRoom.Missions;

public sealed class DefeatController(IGuiEngine guiEngine, IEndGameController endGameController, IDefeatModel model)
    : BaseObject, IDefeatController
{
    public event DefeatWidgetShownDelegate? OnShown;

    public void Show()
    {
        guiEngine.ShowMessageDialog(model.GetDefeatMessage(), localizeMessage: false, DefeatMessageClosed);
        OnShown?.Invoke();
    }

    private void DefeatMessageClosed() => endGameController.Show(isVictory: false);
}
