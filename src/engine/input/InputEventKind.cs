namespace MapRoom.Engine.Input;

internal enum InputEventKind
{
    Move,
    Press,
    Release,
    Wheel,
    Character,
}
