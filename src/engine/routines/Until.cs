namespace MapRoom.Engine.Routines;

/// <summary>Yield it to resume once the condition holds; at once if it already does.</summary>
public sealed record Until(Func<bool> Condition);
