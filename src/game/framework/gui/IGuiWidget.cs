using System.Drawing;

namespace MapRoom.Framework;

public delegate void GuiWidgetOpenedDelegate(IGuiWidget widget);
public delegate void GuiWidgetClosedDelegate(IGuiWidget widget);
public delegate void GuiWidgetDestroyedDelegate(IGuiWidget widget);

/// <summary>A window as the window engine sees it.</summary>
public interface IGuiWidget
{
    event GuiWidgetOpenedDelegate OnOpened;
    event GuiWidgetClosedDelegate OnClosed;
    event GuiWidgetDestroyedDelegate OnDestroyed;

    bool requireBackgroundFade { get; }
    bool singleModeWidget { get; }
    bool supportBackgroundClose { get; }
    BackButtonEventHandler backButtonEventHandler { get; }

    /// <summary>The place among the engine's windows; a later one is drawn over an earlier one.</summary>
    int guiHierarchyPosition { get; }

    /// <summary>A window that waits for something may have others above it when that comes; it leaves the stack all the same.</summary>
    bool closesBelowOthers { get; }

    void Close();
    void ProcessBackButtonPressedEvent();
    void ShowContent();
    void HideContent();
    void MoveForeground();
    void MoveBackground();

    IGuiControlsUnlock? AllowInputOnlyFor(string controlPath);
    Rectangle? GetGuiElementRectAt(string controlPath);
}
