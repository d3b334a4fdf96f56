namespace MapRoom.Profile;

/// <param name="changedTimeUtc">In ticks, by the clock of the computer that made the change.</param>
public readonly record struct ConflictedProfileInfo(
    long changedTimeUtc, int level, int goldAmount, int creditsAmount, int influencePointsAmount)
{
    public static ConflictedProfileInfo Of(IProfile profile) =>
        new(profile.changedDate, profile.userLevel, profile.goldTotal, profile.creditsTotal, profile.influencePointsTotal);
}
