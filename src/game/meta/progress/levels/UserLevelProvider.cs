/*
 * Judges the player's level and experience against the levels config and carries out a level-up.
 * DoLevelUp only offers the reward of the next level; RaiseLevel changes the profile once the
 * confirmation calls back. The values are computed from the profile at each read, so nothing has
 * to be refreshed when it is reinitialized, only announced.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class UserLevelProvider : BaseObject, IUserLevelProvider, IDisposable
{
    private readonly IProfile _profile;
    private readonly IUserLevelsConfig _levelsConfig;
    private readonly IUserLevelUpConfirmation _levelUpConfirmation;

    public UserLevelProvider(IProfile profile, IUserLevelsConfig levelsConfig, IUserLevelUpConfirmation levelUpConfirmation)
    {
        (_profile, _levelsConfig, _levelUpConfirmation) = (profile, levelsConfig, levelUpConfirmation);
        profile.OnReinitialized += ReportProfile;
    }

    public event UserLevelChangedDelegate? OnLevelChanged;
    public event UserExperienceChangedDelegate? OnExperienceChanged;

    public int currentUserLevel => _profile.userLevel;

    /// <summary>
    /// The cast avoids an integer division: 50 of 200 gives 0.25, not 0. Experience beyond the
    /// requirement is capped at 1.
    /// </summary>
    public float experienceProgress => hasNextLevel ? Math.Min(1, (float)_profile.experience / requiredExperience) : 0;

    /// <summary>
    /// The level test must come first: at the highest level the requirement is 0, and any
    /// experience from 0 up would count as a level-up.
    /// </summary>
    public bool levelChanged => hasNextLevel && _profile.experience >= requiredExperience;

    private bool hasNextLevel => currentUserLevel < _levelsConfig.maxLevel;

    private int requiredExperience => _levelsConfig.GetExperienceForNextLevel(currentUserLevel);

    /// <summary>
    /// Does not test levelChanged itself, so callers have to do so first.
    /// </summary>
    public void DoLevelUp(UserLevelUpCompletedDelegate completedDelegate)
    {
        var newLevel = currentUserLevel + 1;
        _levelUpConfirmation.ApplyResults(
            newLevel,
            _levelsConfig.GetInfluencePointsRewardAt(newLevel),
            _levelsConfig.GetGoldRewardAt(newLevel),
            _levelsConfig.GetCreditsRewardAt(newLevel),
            () => RaiseLevel(completedDelegate));
    }

    public void Dispose() => _profile.OnReinitialized -= ReportProfile;

    private void RaiseLevel(UserLevelUpCompletedDelegate completedDelegate)
    {
        _profile.userLevel++;
        OnLevelChanged?.Invoke();
        _profile.experience = 0;
        OnExperienceChanged?.Invoke();
        // Called last, so whoever waits for the level-up finds the new level and the emptied
        // experience.
        completedDelegate();
    }

    private void ReportProfile()
    {
        OnLevelChanged?.Invoke();
        OnExperienceChanged?.Invoke();
    }
}
