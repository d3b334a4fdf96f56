namespace MapRoom.Meta;

public sealed class UserLevelsConfig : AsyncDataInitializer<IAssetsContainer>, IUserLevelsConfig
{
    private UserLevelParameters[] _levels = [];

    public int maxLevel => _levels.Length;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var levelUpParameters = assetsContainer.LoadAssetAsync<UserLevelUpParameters>("configs/level_up");
        yield return levelUpParameters;
        _levels = levelUpParameters.Demand().levels;
    }

    public int GetExperienceForNextLevel(int currentUserLevel) => Find(currentUserLevel + 1)?.requiredExperience ?? 0;

    public int GetInfluencePointsRewardAt(int userLevel) => Find(userLevel)?.influencePointsReward ?? 0;

    public int GetGoldRewardAt(int userLevel) => Find(userLevel)?.goldReward ?? 0;

    public int GetCreditsRewardAt(int userLevel) => Find(userLevel)?.creditsReward ?? 0;

    private UserLevelParameters? Find(int userLevel) => _levels.ElementAtOrDefault(userLevel - 1);
}
