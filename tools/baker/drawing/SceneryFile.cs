namespace MapRoom.Baker;

/// <summary>Trees, rocks, towns and works that stand on the map.</summary>
public sealed record SceneryFile(SceneryThing[] things);
