using MapRoom.Missions;
using MapRoom.Profile;

namespace MapRoom.Saves;

/// <summary>A lost battle is over: its experience goes to the profile, and nothing is left to continue.</summary>
public sealed class AfterDefeatProgressCleaner : BaseObject
{
    private readonly IBattleProgressStorage _storage;
    private readonly IProfile _profile;
    private readonly IExperienceRewardProvider _experienceRewardProvider;

    public AfterDefeatProgressCleaner(
        IBattleProgressStorage storage, IProfile profile, IExperienceRewardProvider experienceRewardProvider,
        IEndGameTracker endGameTracker)
    {
        (_storage, _profile, _experienceRewardProvider) = (storage, profile, experienceRewardProvider);
        endGameTracker.OnDefeat += ClearProgress;
    }

    private void ClearProgress()
    {
        _experienceRewardProvider.Close();
        var experience = _experienceRewardProvider.totalExperienceEarned;
        var countryId = _storage.startedBattleUserCountryId;
        _profile.experience += experience;
        _profile.SetCountryExperience(countryId, _profile.GetCountryExperience(countryId) + experience);
        _profile.lastPlayedCountryId = countryId;
        _storage.Clear();
    }
}
