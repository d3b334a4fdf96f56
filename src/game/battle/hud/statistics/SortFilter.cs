namespace MapRoom.Hud;

/// <summary>The columns of the statistics. Templates number their headers and cells by these values.</summary>
public enum SortFilter
{
    Rating = 0,
    Readiness = 1,
    Income = 2,
    Science = 3,
    Power = 4,
    Relations = 5,
    Ally = 6,
    Rank = 7,
}
