using System.Text.Json.Serialization;

namespace MapRoom.Hud;

public sealed class GuiWidgetOpenedCompletedCondition(IGuiEngine guiEngine)
    : BaseCompletedCondition(TutorialStepCompletedCondition.GuiWidgetOpened), IDisposable
{
    private string _widgetTypeName = "";

    public void Dispose() => Unsubscribe();

    protected override void Subscribe(ITutorialStep step)
    {
        _widgetTypeName = TutorialScript.Parse<Settings>(step.completeStepConditionSettings).widgetType;
        guiEngine.OnTopMostWidgetChanged += CheckTopMostWidget;
    }

    protected override void Unsubscribe() => guiEngine.OnTopMostWidgetChanged -= CheckTopMostWidget;

    private void CheckTopMostWidget()
    {
        if (guiEngine.topMostWidget?.GetType().Name == _widgetTypeName)
            Satisfy();
    }

    /// <param name="widgetType">The class name of the window that has to come to the top.</param>
    public sealed record Settings([property: JsonPropertyName("widget_type")] string widgetType);
}
