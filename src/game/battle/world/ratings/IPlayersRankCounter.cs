namespace MapRoom.World;

/// <summary>The ranks that follow from the ratings.</summary>
public interface IPlayersRankCounter
{
    PlayerRankType GetRankFor(int countryId);

    /// <summary>The hegemon's country id; -1 when there is none.</summary>
    int GetGegemonId();

    int GetSubGegemonId();

    /// <summary>Without the hegemon and the sub-hegemon.</summary>
    IEnumerable<int> GetGreatCountriesIds();
}
