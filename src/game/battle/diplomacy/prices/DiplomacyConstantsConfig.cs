namespace MapRoom.Diplomacy;

public sealed record DiplomacyConstantsConfig(
    int ratingTrackingDuration,
    float exceedingRatingGegemon,
    float exceedingRatingUser,
    float fallingRatingUser,
    float decreasedSympathies,
    float percentOfStrengthForLend,
    float minStrengthForLend,
    float maxStrengthForLend)
{
    public const string Address = "configs/diplomacy_constants";
}
