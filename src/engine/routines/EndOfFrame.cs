namespace MapRoom.Engine.Routines;

/// <summary>Yielded: go on after everything else of this frame.</summary>
public sealed record EndOfFrame
{
    public static readonly EndOfFrame Instance = new();
}
