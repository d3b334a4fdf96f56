namespace MapRoom.Framework;

/// <summary>The dialogs that every part of the game may open through the window engine.</summary>
internal sealed class BuiltInDialogs(IGuiEngine guiEngine, ViewTemplates templates) : IDisposable
{
    private readonly Lazy<MessageDialog> _message = Make<MessageDialog>(guiEngine, templates, "prefabs/ui/widget/message_dialog");
    private readonly Lazy<QuestionDialog> _question = Make<QuestionDialog>(guiEngine, templates, "prefabs/ui/widget/question_dialog");
    private readonly Lazy<WaitDialog> _wait = Make<WaitDialog>(guiEngine, templates, "prefabs/ui/widget/wait_dialog");

    public MessageDialog message => _message.Value;
    public QuestionDialog question => _question.Value;
    public WaitDialog wait => _wait.Value;

    public void Dispose()
    {
        Dispose(_message);
        Dispose(_question);
        Dispose(_wait);
    }

    private static Lazy<T> Make<T>(IGuiEngine guiEngine, ViewTemplates templates, string address) where T : GuiWidget =>
        new(() => guiEngine.RegisterWidget<T>(templates.Get(address)));

    private static void Dispose<T>(Lazy<T> dialog) where T : GuiWidget
    {
        if (dialog.IsValueCreated)
            dialog.Value.Dispose();
    }
}
