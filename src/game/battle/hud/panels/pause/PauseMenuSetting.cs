namespace MapRoom.Hud;

public enum PauseMenuSetting
{
    Music = 0,
    Sounds = 1,
    MapView = 2,
}
