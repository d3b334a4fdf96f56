namespace MapRoom.Tests.Kit;

/// <summary>A test that opens the game's true window. It runs where the test command has found or made a virtual display.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("MAPROOM_WINDOW_TESTS") == null)
            Skip = "needs a virtual display";
    }
}
