namespace MapRoom.Hud;

/// <summary>A layer over all windows. It is none of them, so their locks do not reach it.</summary>
public abstract class TutorialCanvas : View
{
    [Inject]
    public void AddTo(GuiScreen screen) => screen.Root.Widgets.Add(Root);
}
