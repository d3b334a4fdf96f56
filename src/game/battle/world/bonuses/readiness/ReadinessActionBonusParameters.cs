namespace MapRoom.World;

internal sealed record ReadinessActionBonusParameters(int toCountryId, int fromCountryId) : IReadinessActionBonusParameters;
