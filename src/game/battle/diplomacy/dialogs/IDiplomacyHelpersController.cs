namespace MapRoom.Diplomacy;

/// <summary>The dialogs that the user's actions need. Messages and questions are terms; their parameters go by position.</summary>
public interface IDiplomacyHelpersController
{
    void ChooseAmountFor(DiplomacyAction diplomacyAction, DiplomacyActionAmountChosen onAmountChosen, Action? otherwise = null);

    void ShowWaiting(
        DiplomacyAction diplomacyAction, int fromCountryId, int toCountryId, bool accepted, DiplomacyWaitingFinished onFinished);

    void ShowMessagePopup(string message, string[] parameters, MessageDialogClosedDelegate? onDialogClosed);

    void ShowQuestionPopup(string message, QuestionDialogClosedDelegate? onDialogClosed, string[] parameters);
}
