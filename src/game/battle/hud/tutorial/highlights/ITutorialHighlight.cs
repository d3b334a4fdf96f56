namespace MapRoom.Hud;

public interface ITutorialHighlight
{
    void HighlightObjectsFor(ITutorialStep tutorialStep);

    void RemoveObjectsHighlightFor(ITutorialStep tutorialStep);
}
