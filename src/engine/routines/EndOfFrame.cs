namespace MapRoom.Engine.Routines;

/// <summary>Yield it to resume after the frame is drawn.</summary>
public sealed record EndOfFrame
{
    public static readonly EndOfFrame Instance = new();
}
