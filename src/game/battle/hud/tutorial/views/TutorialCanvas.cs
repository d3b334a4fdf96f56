namespace MapRoom.Hud;

/// <summary>A layer above all windows. It is not a window itself, so input locks do not affect it.</summary>
public abstract class TutorialCanvas : View
{
    [Inject]
    public void AddTo(GuiScreen screen) => screen.Root.Widgets.Add(Root);
}
