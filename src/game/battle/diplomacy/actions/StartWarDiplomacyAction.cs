using MapRoom.Commands;

namespace MapRoom.Diplomacy;

public sealed class StartWarDiplomacyAction(
    IDiplomacyModel model, IFatigueFactorsRepository fatigueFactorsRepository, IGuiEngine guiEngine, IInterpreter interpreter)
    : BaseDiplomacyAction(DiplomacyAction.StartWar)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        var cost = WarCost.Of(fatigueFactorsRepository, model.userCountryId, countryId);
        if (model.GetPlayer(model.userCountryId)!.readiness > MathF.Abs(cost.readinessChange))
            Ask(countryId, cost, performedCallback);
        else
            ShowMessage("diplomacy/ID_NOT_ENOUGH_READINESS_TO_START_WAR_MESSAGE", countryId, closedCallback: null);
    }

    private void Ask(int countryId, WarCost cost, DiplomacyActionPerformed? performedCallback)
    {
        var (key, details) = GetQuestion(countryId);
        if (cost.readinessChange == 0)
            key += "_WITHOUT_READINESS";
        string[] parameters = [model.GetCountryName(countryId), .. details, cost.shown.ToText(interpreter)];
        guiEngine.ShowQuestionDialog(key, localizeQuestion: true, Answered, parameters);

        void Answered(bool accepted)
        {
            if (!accepted)
                return;
            ApplyWar(countryId);
            performedCallback?.Invoke(success: true);
        }
    }

    private (string key, string[] details) GetQuestion(int countryId)
    {
        if (model.IsUserInTruceWithCountry(countryId))
            return ("diplomacy/ID_START_WAR_WHILE_TRUCE_MESSAGE", [model.GetUserTruceDuration(countryId).ToText()]);
        return model.IsCountryInAlliance(countryId)
            ? ("diplomacy/ID_START_WAR_WITH_ALLIANCE_MESSAGE", [model.GetAlliesNames(countryId)])
            : ("diplomacy/ID_START_WAR_WITH_ALONE_QUESTION", []);
    }

    private void ApplyWar(int countryId)
    {
        model.StartWarWith(countryId);
        PlaySound();
        ShowMessage("diplomacy/ID_START_WAR_RESULT", countryId, UpdateView);
    }

    private void ShowMessage(string key, int countryId, MessageDialogClosedDelegate? closedCallback) =>
        guiEngine.ShowMessageDialog(key, localizeMessage: true, closedCallback, model.GetCountryName(countryId));
}
