namespace MapRoom.Engine.Routines;

/// <summary>Yield it to resume after this many seconds of game time.</summary>
public sealed record Seconds(float Value);
