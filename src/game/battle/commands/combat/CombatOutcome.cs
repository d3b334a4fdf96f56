namespace MapRoom.Commands;

/// <summary>What one kind of fight decides; the rest of the result follows from the units.</summary>
/// <param name="aggressorWin">Whether the attackers may move in.</param>
/// <param name="retreats">Moves of beaten defenders.</param>
/// <param name="patrol">Fighters that met an air strike, by their province.</param>
public readonly record struct CombatOutcome(
    bool aggressorWin,
    IReadOnlyList<TroopsRelocationResult>? retreats,
    IReadOnlyDictionary<int, PatrolAirDefenders>? patrol);
