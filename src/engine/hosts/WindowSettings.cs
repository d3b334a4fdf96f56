namespace MapRoom.Engine.Hosts;

/// <summary>How the window opens.</summary>
/// <param name="Width">In pixels; 0 chooses a size that suits the display.</param>
public sealed record WindowSettings(string Title, int Width = 0, int Height = 0);
