namespace MapRoom.DiplomacyAi;

/// <summary>The asset "configs/diplomacy_constants".</summary>
public sealed record DiplomacyConstantsConfig(
    int ratingTrackingDuration,
    float exceedingRatingGegemon,
    float exceedingRatingUser,
    float fallingRatingUser,
    float decreasedSympathies,
    float percentOfStrengthForLend,
    float minStrengthForLend,
    float maxStrengthForLend);
