namespace MapRoom.World;

/// <summary>A rectangle of map pixels; y grows to the south.</summary>
public readonly record struct MapRect(float x, float y, float width, float height);
