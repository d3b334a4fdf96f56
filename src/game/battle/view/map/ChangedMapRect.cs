namespace MapRoom.BattleView;

/// <summary>A part of the map's picture that must be painted again, in map pixels; province -1 means all pieces of the map.</summary>
public readonly record struct ChangedMapRect(int provinceId, MapRect pixelsRect);
