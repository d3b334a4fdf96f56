/*
 * Loads a new selector view for each request, with user input locked, and destroys it once the
 * player has chosen.
 */
namespace MapRoom.Meta;

public sealed class SaveTypeSelector(IGuiWidgetLoader guiWidgetLoader) : BaseObject, ISaveTypeSelector
{
    public void Show(SavesTypeSelectedDelegate selectedCallback) =>
        guiWidgetLoader.LoadWidget<ISaveTypeSelectorView>("prefabs/ui/widget/saves_type_selector", lockUserInput: true, view =>
        {
            view.OnSaveTypeSelected += useLocalOnly => ReportSelectionResult(view, useLocalOnly, selectedCallback);
            view.Show();
        });

    private static void ReportSelectionResult(ISaveTypeSelectorView view, bool useLocalOnly, SavesTypeSelectedDelegate selectedCallback)
    {
        // The view goes first, so that whatever the callback opens does not meet the old selector.
        view.Destroy();
        selectedCallback(useLocalOnly);
    }
}
