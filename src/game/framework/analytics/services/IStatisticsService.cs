namespace MapRoom.Framework;

/// <summary>The client of a service that counts players and starts.</summary>
public interface IStatisticsService
{
    void DisableLog();
    void Initialize(string appId, string secretKey);
}
