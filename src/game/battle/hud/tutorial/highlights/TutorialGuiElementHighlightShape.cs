namespace MapRoom.Hud;

public enum TutorialGuiElementHighlightShape
{
    None = 0,
    Square = 1,
    Circle = 2,
}
