namespace MapRoom.World;

public sealed class ReadinessBonusesRepository : BonusesProvider<ReadinessChangeAction>, IReadinessBonusesRepository
{
    public float GetFinalReadinessChangeFor(float baseReadiness, ReadinessChangeAction action, int toCountryId, int fromCountryId) =>
        GetFinalValue<IReadinessActionBonusParameters>(action, baseReadiness,
            new ReadinessActionBonusParameters(toCountryId, fromCountryId));
}
