namespace MapRoom.Engine.Routines;

/// <summary>Yielded: go on as soon as this is true; at once when it is true already.</summary>
public sealed record Until(Func<bool> Condition);
