namespace MapRoom.Missions;

public sealed class DefeatController(IGuiEngine guiEngine, IEndGameController endGameController, IDefeatModel model)
    : BaseObject, IDefeatController
{
    public event DefeatWidgetShownDelegate? OnShown;

    /// <summary>Without a message the summary still comes: there is no other way out of a lost battle.</summary>
    public void Show()
    {
        if (Failsafe.Run("the message of a defeat", ShowMessage))
            Failsafe.Raise(OnShown, static listener => listener());
        else
            DefeatMessageClosed();
    }

    private void ShowMessage() => guiEngine.ShowMessageDialog(model.GetDefeatMessage(), localizeMessage: false, DefeatMessageClosed);

    private void DefeatMessageClosed() => endGameController.Show(isVictory: false);
}
