/*
 * Makes the cloud save offer due when the player has reached a configured level that lies above
 * the level stored at the last answer.
 */
namespace MapRoom.Meta;

public sealed class LevelAchievedSavesActivationCondition(IUserLevelProvider levelProvider, IGeneralGameConfig config, Store store)
    : BaseObject, IRemoteSavesActivationCondition
{
    private const string AnsweredLevelKey = "__RSRLAL_";
    private readonly IReadOnlyList<int> _activationLevels = config.onlineSavesActivationLevels;

    /// <summary>
    /// With levels 5 and 10, a stored answer at 3 and a player at 7, level 5 makes this true. Once
    /// 7 is stored it stays false until level 10.
    /// </summary>
    public bool satisfied => _activationLevels.Any(level => level > answeredLevel && level <= levelProvider.currentUserLevel);

    private int answeredLevel => store.Get(AnsweredLevelKey, 0);

    public void SaveSatisfiedTime() => store.Set(AnsweredLevelKey, levelProvider.currentUserLevel);
}
