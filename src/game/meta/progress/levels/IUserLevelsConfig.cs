/*
 * Gives the highest level, the experience each level needs and the rewards for reaching it.
 */
namespace MapRoom.Meta;

public interface IUserLevelsConfig
{
    int maxLevel { get; }

    /// <summary>0 at the highest level.</summary>
    int GetExperienceForNextLevel(int currentUserLevel);

    int GetInfluencePointsRewardAt(int userLevel);

    int GetGoldRewardAt(int userLevel);

    int GetCreditsRewardAt(int userLevel);
}
