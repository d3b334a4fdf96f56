namespace MapRoom.Tests.Gui;

/// <summary>A window with two buttons that only counts what happens to it.</summary>
public sealed class TestWindow : GuiWidget
{
    private Plate first = null!, second = null!;

    public int Clicks { get; private set; }

    public bool IsShown => ((DisplayGroup)Root.Parent).TakesInput;

    public int ButtonWidth => first.Width!.Value;

    public override void ProcessBackButtonPressedEvent() => Clicks = -1;

    protected override void OnCreated()
    {
        base.OnCreated();
        first.Click += (_, _) => Clicks++;
        second.Click += (_, _) => Clicks++;
    }
}
