using MapRoom.Profile;

namespace MapRoom.Missions;

public sealed class VictoryRewardSaver(IBattleConfig battleConfig, IProfile profile, IExperienceRewardProvider experienceRewardProvider)
    : BaseObject, IVictoryRewardSaver
{
    public int ipReward => battleConfig.task.reward;

    public int expReward => experienceRewardProvider.totalExperienceEarned;

    public void SaveReward()
    {
        experienceRewardProvider.Close();
        var scenarioId = battleConfig.selectedScenarioId;
        var countryId = battleConfig.userCountryId;
        profile.influencePointsTotal += ipReward;
        foreach (var index in battleConfig.task.unlockableTasksIndexes)
            profile.SetMissionUnlocked(scenarioId, countryId, index);
        profile.experience += expReward;
        profile.SetCountryExperience(countryId, profile.GetCountryExperience(countryId) + expReward);
        profile.lastPlayedCountryId = countryId;
        profile.startTutorialCompleted = true;
        profile.SetMissionCompleted(scenarioId, countryId, battleConfig.task.missionIndex);
    }
}
