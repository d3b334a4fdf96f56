namespace MapRoom.Hud;

public sealed class BattleTutorialHighlight(
    ITutorialProvincesHighlight provincesHighlight, ITutorialGuiElementsHighlight guiElementsHighlight) : BaseObject, ITutorialHighlight
{
    public void HighlightObjectsFor(ITutorialStep tutorialStep) =>
        Dispatch(tutorialStep, provincesHighlight.ShowFor, guiElementsHighlight.ShowFor);

    public void RemoveObjectsHighlightFor(ITutorialStep tutorialStep) =>
        Dispatch(tutorialStep, provincesHighlight.HideFor, guiElementsHighlight.HideFor);

    private static void Dispatch(ITutorialStep step, Action<string> forProvince, Action<string> forGuiElement)
    {
        foreach (var (target, settings) in step.highlightedEntities)
            (target == TutorialHighlightTarget.Province ? forProvince : forGuiElement)(settings);
    }
}
