namespace MapRoom.Diplomacy;

internal static class AllianceSpeaker
{
    /// <summary>The ally who answers for all in the waiting dialog: the strongest, or the first one when all are rated 0.</summary>
    public static int GetSpeakingAllyId(this IDiplomacyModel model) => model.GetStrongestUserAllyId() switch
    {
        UserDiplomacyInfoProvider.NoCountry => model.GetUserAlliesSortedByRatingIds().First(),
        var strongestId => strongestId,
    };
}
