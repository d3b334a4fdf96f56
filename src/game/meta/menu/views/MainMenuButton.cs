namespace MapRoom.Meta;

/// <summary>A button in the main menu that opens another service's window.</summary>
public abstract class MainMenuButton : MainMenuItem
{
    public event Action? OnClick;

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnClick?.Invoke();
    }
}
