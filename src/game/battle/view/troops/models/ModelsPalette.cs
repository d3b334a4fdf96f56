namespace MapRoom.BattleView;

/// <summary>The asset "models/palette": what the words for colours mean, in each troops set and in the scenery.</summary>
/// <param name="planes">The main colour of each set's aircraft: in the army's olive they would vanish over woods.</param>
public sealed record ModelsPalette(
    Dictionary<TroopsSetType, Dictionary<string, string>> sets,
    Dictionary<TroopsSetType, string> planes,
    Dictionary<string, string> scenery)
{
    public Dictionary<string, string> GetColours(TroopsSetType set, TroopsUnitType type) =>
        TroopsBranches.Of(type) == TroopsBranch.Air ? new(sets[set]) { ["main"] = planes[set] } : sets[set];
}
