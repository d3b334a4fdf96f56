using System.Numerics;

namespace MapRoom.Engine.Input;

internal readonly record struct InputEvent(InputEventKind Kind, int Code, Vector2? Position, float Notches, Click? Click = null)
{
    /// <summary>The seconds between the last click and this press, infinite unless both are in the same place.</summary>
    public float PauseBefore { get; init; }
}
