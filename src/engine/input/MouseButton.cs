namespace MapRoom.Engine.Input;

public enum MouseButton
{
    Left = 0,
    Middle = 1,
    Right = 2,
}
