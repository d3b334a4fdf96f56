/*
 * Stands between the mission selection and the mission data, the dialogs and the purchaser. The
 * getters pass straight through to infoController, which holds the data. A locked country or task
 * leads to a question dialog, and only an accepted answer goes on: to OnUnlockCountry for a
 * country, to a payment and OnTasksUnlocked for tasks. TryStartMission raises OnStartMission once
 * the price could be reserved. The class keeps no state of its own between calls.
 */
namespace MapRoom.Meta;

public sealed class SelectMissionModel(IMissionsInfoController infoController, IGuiEngine guiEngine, IPurchaser purchaser)
    : BaseObject, ISelectMissionModel
{
    public event TasksUnlockedDelegate? OnTasksUnlocked;
    public event StartMissionDelegate? OnStartMission;
    public event UserWantsUnlockCountryDelegate? OnUnlockCountry;

    public IScenarioForMissionsInfo GetScenarioInfo(string scenarioId) => infoController.GetScenarioInfo(scenarioId);

    public IReadOnlyList<ICountryMissionUIInfo> GetCountriesInfoFor(string scenarioId) => infoController.GetCountriesInfoFor(scenarioId);

    public IReadOnlyList<IShortMissionUIInfo> GetAllMissionsShortInfo(string scenarioId, int countryId) =>
        infoController.GetTasksInfo(scenarioId, countryId);

    public IFullMissionUIInfo GetMissionUIInfo(string scenarioId, int countryId, int taskIndex) =>
        infoController.GetMissionUIInfo(scenarioId, countryId, taskIndex);

    public void ShowInfoForLockedCountry(string scenarioId, int countryId)
    {
        var popup = infoController.GetPopupInfoForLockedCountry(scenarioId, countryId);
        // The answer arrives through the callback, so the scenario's map name is looked up only
        // after the player accepts; a refusal raises nothing.
        guiEngine.ShowQuestionDialog(popup.questionId, localizeQuestion: true, accepted =>
        {
            if (accepted)
                OnUnlockCountry?.Invoke(infoController.GetScenarioMapName(scenarioId));
        }, popup.questionParameters);
    }

    public void ShowInfoForLockedTask(string scenarioId, int countryId, int taskIndex) =>
        guiEngine.ShowQuestionDialog("missions/ID_LOCKED_TASK_QUESTION", localizeQuestion: true, accepted =>
        {
            if (accepted)
                BuyAllMissions(scenarioId, countryId);
        }, infoController.GetPopupInfoForLockedTask(scenarioId, countryId, taskIndex));

    /// <summary>
    /// The price is only reserved here (enqueuePurchase: true) and leaves the profile at a later
    /// flush. When the points fall short, the purchaser tells the player and no event is raised.
    /// </summary>
    public void TryStartMission(string scenarioId, int countryId, int taskIndex)
    {
        var mission = infoController.GetMissionInfo(scenarioId, countryId, taskIndex);
        if (purchaser.TryBuyWithInfluencePoints(mission.price, enqueuePurchase: true))
            OnStartMission?.Invoke(new SelectedMissionInfo(infoController.GetScenarioMapName(scenarioId), scenarioId, countryId,
                mission.index));
    }

    private void BuyAllMissions(string scenarioId, int countryId)
    {
        // Payment comes before the unlock: a failed one returns here with the missions still
        // locked. OnTasksUnlocked comes last, so its listeners already find them open.
        if (!purchaser.TryPerformPayment(infoController.GetTasksUnlockPrice(scenarioId, countryId)))
            return;
        infoController.UnlockAllMissionsFor(scenarioId, countryId);
        OnTasksUnlocked?.Invoke();
    }
}
