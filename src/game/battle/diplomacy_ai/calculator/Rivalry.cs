namespace MapRoom.DiplomacyAi;

internal static class Rivalry
{
    /// <summary>The hegemon and those who could stand up to him never join forces.</summary>
    public static bool IsRivalOf(this PlayerRankType computer, PlayerRankType user) => (user, computer)
        is (PlayerRankType.SubGegemon, PlayerRankType.Gegemon)
        or (PlayerRankType.Gegemon, PlayerRankType.GreatCountry or PlayerRankType.SubGegemon);
}
