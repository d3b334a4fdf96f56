/*
 * Decides where the play command leads. With stored progress it asks the player whether to
 * continue, and ContinueOrBegin receives the answer; without progress it opens the scenario
 * selector directly.
 */
namespace MapRoom.Meta;

public sealed class PlayActionHandler(
    IBattleProgressStorage progressStorage, IScenarioSelector scenarioSelector, IBattleStarter battleStarter, IGuiEngine guiEngine)
    : BaseObject, IPlayActionHandler
{
    public void ProcessPlayAction()
    {
        if (progressStorage.hasProgress)
            guiEngine.ShowQuestionDialog("common/ID_CONTINUE_GAME_QUESTION", localizeQuestion: true, ContinueOrBegin);
        else
            scenarioSelector.Show();
    }

    private void ContinueOrBegin(bool shouldContinue)
    {
        if (shouldContinue)
        {
            // Takes the arguments from the storage, bonus included, and leaves the progress in
            // place; a refusal clears nothing either.
            battleStarter.StartBattleFor(
                progressStorage.startedBattleMapName,
                progressStorage.startedBattleScenarioId,
                progressStorage.startedBattleUserCountryId,
                progressStorage.startedBattleTask,
                progressStorage.startBonusIndex);
            return;
        }
        scenarioSelector.Show();
    }
}
