namespace MapRoom.World;

/// <summary>The bonuses on changes of readiness, for all countries together.</summary>
public interface IReadinessBonusesRepository : IBonusesRegistator<ReadinessChangeAction>
{
    float GetFinalReadinessChangeFor(float baseReadiness, ReadinessChangeAction action, int toCountryId, int fromCountryId);
}
