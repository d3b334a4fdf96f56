namespace MapRoom.World;

public interface IStatisticsRatingsConfig
{
    /// <summary>The least rating of a great country.</summary>
    float minRating { get; }
}
