/*
 * Describes the window that shows level-up rewards and reports their taking.
 */
namespace MapRoom.Meta;

public interface IUserLevelUpConfirmationView : IDisposable
{
    event Action OnRewardTaken;

    void ShowWith(int level, int influencePointsReward, int goldReward, int creditsReward);
}
