using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Holds back a user whose rating grows too fast, and helps one whose rating falls too fast.</summary>
public sealed class PlayerDynamicRatingGrowthSystem(
    IAIToGegemonActions hegemonMoves, IUserContainmentSystem containment, IDiplomacyAICalculator calculator)
    : AsyncDataInitializer<IAssetsContainer>, IUserControlDynamicRatingSystem, IBattleTurnStartAction, IBattleProgressChunk
{
    private const float UnknownGrowth = -1;

    private static readonly MoveLog Forecast = new("User rating forecast");

    private RecentValues _ratingsHistory = null!;
    private DiplomacyConstantsConfig _limits = null!;

    public bool systemWasApplied { get; private set; }

    public string progressChunkId => "user_control_dynamic_rating_system";

    public void Perform()
    {
        var growth = GetDinamicsOfRating();
        systemWasApplied = growth >= _limits.exceedingRatingUser;
        containment.DecreaseSympathyForPlayer(systemWasApplied);
        if (systemWasApplied)
            HoldBack();
        else if (growth <= -_limits.fallingRatingUser)
            Help();
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var constants = assetsContainer.LoadAssetAsync<DiplomacyConstantsConfig>(DiplomacyConstantsConfig.Address);
        yield return constants;
        _limits = constants.Demand();
        _ratingsHistory = new RecentValues(_limits.ratingTrackingDuration);
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(_ratingsHistory.SaveTo);

    public void RestoreInternalProgressChunkStateFrom(byte[] save) => _ratingsHistory.RestoreFrom(SavedState.Read(save));

    private float GetDinamicsOfRating()
    {
        _ratingsHistory.Add(calculator.GetRatingFor(containment.userCountryId));
        if (!_ratingsHistory.isFull)
        {
            Forecast.Failed(_ratingsHistory.shortage);
            return UnknownGrowth;
        }
        Forecast.Write($"Growth value on current turn: {_ratingsHistory.trend}. History of user's ratings: {_ratingsHistory}.");
        return _ratingsHistory.trend;
    }

    private void HoldBack()
    {
        Forecast.Write($"User ratings' growth exceeded the limit {_limits.exceedingRatingUser} "
            + "so user containment system is turning on for this turn.");
        if (!hegemonMoves.countryLeftGegemonAlliance)
            containment.TryCountryLeftUserAlliance();
        containment.TryNeutralCountryStartWarToUser();
        containment.TryGivePositiveEventsToEnemies();
    }

    private void Help()
    {
        Forecast.Write($"User ratings' falling exceeded the limit {_limits.fallingRatingUser} "
            + "so user help system is turning on for this turn.");
        containment.GivePositiveEventToUser();
    }
}
