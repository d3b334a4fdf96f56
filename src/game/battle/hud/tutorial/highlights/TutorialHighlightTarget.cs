namespace MapRoom.Hud;

public enum TutorialHighlightTarget
{
    GuiElement = 0,
    Province = 1,
}
