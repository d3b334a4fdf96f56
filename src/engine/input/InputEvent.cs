using System.Numerics;

namespace MapRoom.Engine.Input;

internal readonly record struct InputEvent(InputEventKind Kind, int Code, Vector2? Position, float Notches, Click? Click = null);
