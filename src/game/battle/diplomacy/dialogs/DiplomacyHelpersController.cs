namespace MapRoom.Diplomacy;

public sealed class DiplomacyHelpersController(
    IGuiEngine guiEngine, IDiplomacyAmountChooser amountChooser, IDiplomacyWaitingController waitingController)
    : BaseObject, IDiplomacyHelpersController
{
    public void ChooseAmountFor(DiplomacyAction diplomacyAction, DiplomacyActionAmountChosen onAmountChosen, Action? otherwise) =>
        amountChooser.ShowFor(diplomacyAction, onAmountChosen, otherwise);

    public void ShowWaiting(
        DiplomacyAction diplomacyAction, int fromCountryId, int toCountryId, bool accepted, DiplomacyWaitingFinished onFinished) =>
        waitingController.Show(diplomacyAction, fromCountryId, toCountryId, accepted, onFinished);

    public void ShowMessagePopup(string message, string[] parameters, MessageDialogClosedDelegate? onDialogClosed) =>
        guiEngine.ShowMessageDialog(message, localizeMessage: true, onDialogClosed, parameters);

    public void ShowQuestionPopup(string message, QuestionDialogClosedDelegate? onDialogClosed, string[] parameters) =>
        guiEngine.ShowQuestionDialog(message, localizeQuestion: true, onDialogClosed, parameters);
}
