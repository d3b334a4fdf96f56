namespace MapRoom.Missions;

public sealed class EndGameModel(
    IBattleExit battleExit, IBattleConfig battleConfig, IBattle battle, IExperienceRewardProvider experienceRewardProvider,
    IEndGameTracker endGameTracker) : BaseObject, IEndGameModel
{
    public IEndGameWidgetInfo GetInfo(bool isVictory)
    {
        var country = battle.userPlayer.country;
        var reward = experienceRewardProvider;
        return new EndGameWidgetInfo(isVictory, country.nameLocalizationId, country.GetFlag(CountryFlag.Corner)!,
            battleConfig.task.missionNameId,
            endGameTracker.turnsPlayed, isVictory ? battleConfig.task.reward : 0, reward.completedSpecialTasks,
            reward.experienceForSpecialTasks, reward.GetKilledUnitsRewardInfo(), reward.totalExperienceEarned);
    }

    public void LeaveBattle() => battleExit.ExitBattleRegime();
}
