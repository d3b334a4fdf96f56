/*
 * Tests four limits of the computer players' diplomacy, each on its own, so that a single run
 * reports all that are out of range.
 */
using MapRoom.DiplomacyAi;

namespace MapRoom.ContentCheck;

/// <summary>Are the limits by which computer players judge others within the ranges in which they work?</summary>
public sealed class ComputerDiplomacyHasSaneLimits : IQuestion
{
    private const string File = "configs/diplomacy_constants.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var limits = pack.Get<DiplomacyConstantsConfig>("configs/diplomacy_constants");
        if (limits.ratingTrackingDuration < 2)
            yield return $"{File}: ratingTrackingDuration is {limits.ratingTrackingDuration}, expected 2 turns or more to see a change";
        // The bound itself is refused: 1.5 is reported, 1.6 passes.
        if (limits.exceedingRatingGegemon <= 1.5f)
            yield return $"{File}: exceedingRatingGegemon is {limits.exceedingRatingGegemon}, expected more than the 1.5 at which a hegemon exists";
        if (limits.fallingRatingUser <= 1)
            yield return $"{File}: fallingRatingUser is {limits.fallingRatingUser}, expected more than 1, or help comes every turn";
        // Equal limits pass, while 5 and 3 fail. A lower limit above 0 and not beyond the upper
        // one makes the upper one positive too, so that needs no test of its own.
        if (limits.minStrengthForLend <= 0 || limits.minStrengthForLend > limits.maxStrengthForLend)
            yield return $"{File}: minStrengthForLend is {limits.minStrengthForLend}, expected more than 0 and at most maxStrengthForLend";
    }
}
