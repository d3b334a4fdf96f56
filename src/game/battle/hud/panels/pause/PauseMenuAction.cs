namespace MapRoom.Hud;

public enum PauseMenuAction
{
    ColorizeMap = 0,
    EnableMusic = 1,
    EnableSound = 2,
    ShowGameInfo = 3,
    LeaveBattle = 4,
}
