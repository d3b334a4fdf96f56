using System.Drawing;

namespace MapRoom.Tests.Kit;

/// <summary>A fake GUI engine that records messages and questions, and answers at once.</summary>
public sealed class Dialogs : IGuiEngine
{
    public event TopMostGuiWidgetChangedDelegate? OnTopMostWidgetChanged
    {
        add { }
        remove { }
    }

    public List<string> Shown { get; } = [];

    /// <summary>Of each message and question, in the order of showing.</summary>
    public List<string[]> Parameters { get; } = [];

    public bool NextAnswer { get; set; } = true;

    public IGuiWidget? topMostWidget => null;

    public bool holdsReplay { get; set; }

    public void ShowMessageDialog(
        string message, bool localizeMessage, MessageDialogClosedDelegate? closedCallback, params string[] parameters)
    {
        Shown.Add(message);
        Parameters.Add(parameters);
        closedCallback?.Invoke();
    }

    public void ShowQuestionDialog(
        string question, bool localizeQuestion, QuestionDialogClosedDelegate? closedCallback, params string[] parameters)
    {
        Shown.Add(question);
        Parameters.Add(parameters);
        closedCallback?.Invoke(NextAnswer);
    }

    public void ShowWaitDialog(string message, bool localizeMessage) => Shown.Add(message);

    public void HideWaitDialog()
    {
    }

    public void DropDialogs()
    {
    }

    public T RegisterWidget<T>(Template template) where T : GuiWidget => throw new NotSupportedException("There are no windows here");

    public IGuiControlsUnlock AllowInputOnlyFor(string controlPath) => throw new NotSupportedException("There are no windows here");

    public Rectangle? GetGuiElementRectAt(string controlPath) => null;

    public void AllowBackButtonProcess(bool allow)
    {
    }
}
