using MapRoom.Commands;

namespace MapRoom.Diplomacy;

/// <summary>What starting a war does to the user's readiness; negative when it falls.</summary>
public readonly record struct WarCost(float readinessChange)
{
    /// <summary>As the user is told it: without a sign, in tenths.</summary>
    public float shown => MathF.Round(MathF.Abs(readinessChange) * 10) / 10;

    public static WarCost Of(IFatigueFactorsRepository factors, int userCountryId, int enemyId) =>
        new(factors.GetReadinessChangeFor(ReadinessChangeAction.StartWar, userCountryId, enemyId, baseFactor: 1));
}
