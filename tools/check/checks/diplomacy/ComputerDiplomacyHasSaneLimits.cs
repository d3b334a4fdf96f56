namespace MapRoom.ContentCheck;

/// <summary>Are the limits by which computer players judge others within the ranges in which they work?</summary>
public sealed class ComputerDiplomacyHasSaneLimits : IContentCheck
{
    private const string Address = "configs/diplomacy_constants";

    public void Run(Pack pack, Faults faults)
    {
        var limits = pack.Get<DiplomacyConstantsConfig>(Address);
        var here = faults.In(Address);
        here.Expect(limits.ratingTrackingDuration > 1, "ratingTrackingDuration must be 2 turns or more to see a change");
        here.Expect(limits.exceedingRatingGegemon > 1.5f, "exceedingRatingGegemon must be more than the 1.5 at which a hegemon exists");
        here.Expect(limits.fallingRatingUser > 1, "fallingRatingUser must be more than 1, or help comes every turn");
        here.Expect(limits.minStrengthForLend > 0, "minStrengthForLend must be more than 0");
        here.Expect(limits.minStrengthForLend <= limits.maxStrengthForLend, "minStrengthForLend must be at most maxStrengthForLend");
    }
}
