namespace MapRoom.BattleView;

/// <summary>A dirty rectangle of the map, in map pixels; province -1 means all pieces of the map.</summary>
public readonly record struct ChangedMapRect(int provinceId, MapRect pixelsRect);
