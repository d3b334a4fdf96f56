namespace MapRoom.Engine.Routines;

/// <summary>Yielded: go on after this many seconds of game time.</summary>
public sealed record Seconds(float Value);
