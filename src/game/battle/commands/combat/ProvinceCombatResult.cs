namespace MapRoom.Commands;

/// <param name="provinceId">One province that took part.</param>
/// <param name="killedAirTroops">An attacker's dead aircraft; for the victim the types of all its defenders.</param>
/// <param name="troopsFullyDestroyed">Whether its troops are gone.</param>
public sealed record ProvinceCombatResult(int provinceId, IReadOnlyList<TroopsUnitType> killedAirTroops, bool troopsFullyDestroyed);
