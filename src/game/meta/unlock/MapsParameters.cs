namespace MapRoom.Meta;

/// <summary>The asset "configs/maps".</summary>
public sealed record MapsParameters(MapSettings[] maps);
