namespace MapRoom.BattleView;

/// <summary>The asset "models/palette": what the words for colours mean, in each troops set and in the scenery.</summary>
public sealed record ModelsPalette(Dictionary<TroopsSetType, Dictionary<string, string>> sets, Dictionary<string, string> scenery);
