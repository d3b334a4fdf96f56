using System.Drawing;

namespace MapRoom.Framework;

public delegate void TopMostGuiWidgetChangedDelegate();
public delegate void MessageDialogClosedDelegate();
public delegate void QuestionDialogClosedDelegate(bool accepted);

/// <summary>The stack of open windows, the three dialogs and the locks on input.</summary>
public interface IGuiEngine
{
    event TopMostGuiWidgetChangedDelegate OnTopMostWidgetChanged;

    void ShowMessageDialog(
        string message, bool localizeMessage, MessageDialogClosedDelegate? closedCallback = null, params string[] parameters);

    void ShowQuestionDialog(
        string question, bool localizeQuestion, QuestionDialogClosedDelegate? closedCallback, params string[] parameters);

    void ShowWaitDialog(string message, bool localizeMessage);

    void HideWaitDialog();

    /// <summary>Drops the open dialogs and those that wait, without an answer: whoever asked is gone with the regime.</summary>
    void DropDialogs();

    /// <summary>Makes a window from its template: hidden, known to the engine, not yet open.</summary>
    T RegisterWidget<T>(Template template) where T : GuiWidget;

    IGuiWidget? topMostWidget { get; }

    /// <summary>A window is open, perhaps below others, that the replay must not cover with its own.</summary>
    bool holdsReplay { get; }

    /// <summary>"WindowClass/child/grandchild"; an empty path locks everything. Dialogs wait until the lock is lifted.</summary>
    IGuiControlsUnlock AllowInputOnlyFor(string controlPath);

    /// <summary>Null for a control that is missing or hidden.</summary>
    Rectangle? GetGuiElementRectAt(string controlPath);

    void AllowBackButtonProcess(bool allow);
}
