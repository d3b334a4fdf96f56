namespace MapRoom.Missions;

public sealed class DefeatController(IGuiEngine guiEngine, IEndGameController endGameController, IDefeatModel model) : BaseObject, IDefeatController
{
    public event DefeatWidgetShownDelegate? OnShown;

    public void Show()
    {
        guiEngine.ShowMessageDialog(model.GetDefeatMessage(), false, () => endGameController.Show(false));
        OnShown?.Invoke();
    }
}
