namespace MapRoom.Framework;

/// <summary>What Escape does to a window on top.</summary>
public enum BackButtonEventHandler
{
    Ignore = 0,
    CloseWidget = 1,
    Custom = 2,
}
