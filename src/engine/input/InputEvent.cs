using System.Numerics;

namespace MapRoom.Engine.Input;

internal readonly record struct InputEvent(InputEventKind Kind, int Code, Vector2? Position, float Notches, Click? Click = null)
{
    /// <summary>The second press of a double click.</summary>
    public bool IsSecondPress { get; init; }

    public bool IsChange => Kind is InputEventKind.Press or InputEventKind.Release;
}
