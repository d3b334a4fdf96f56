namespace MapRoom.Hud;

public enum ProvinceSelectorCameraMoveDirection : byte
{
    Left = 0,
    Right = 1,
    Top = 2,
    Bottom = 3,
}
