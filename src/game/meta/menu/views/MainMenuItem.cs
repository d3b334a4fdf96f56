namespace MapRoom.Meta;

/// <summary>One control that another service places in the main menu.</summary>
public abstract class MainMenuItem : View
{
    public abstract MainMenuItemContainer parentContainer { get; }
}
