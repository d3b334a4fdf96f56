namespace MapRoom.Hud;

/// <summary>A button for stepping through a computer player's commands. It stays above every other window.</summary>
public sealed class AiCommandsManualExecutorButton : GuiWidget, ILateUpdatable
{
    public const string Address = "prefab/ui/debug/ai_commands_button";

    public event Action? OnClicked;

    public override bool closesBelowOthers => true;

    public void Show() => Open();

    public void Hide() => Close();

    public void LateUpdate(float seconds)
    {
        if (isOpen && ((Myra.Graphics2D.UI.Container)layer.Parent).Widgets[^1] != layer)
            layer.BringToFront();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClicked?.Invoke();
    }
}
