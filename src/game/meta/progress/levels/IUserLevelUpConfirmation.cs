namespace MapRoom.Meta;

public interface IUserLevelUpConfirmation
{
    /// <summary>Shows the rewards; calls back when the player has taken them and they are paid.</summary>
    void ApplyResults(
        int newLevel, int influencePointsReward, int goldReward, int creditsReward, UserLevelUpCompletedDelegate appliedCallback);
}
