namespace MapRoom.Tests.Kit;

/// <summary>A test that opens the real window. It runs only when the test script has found or started a virtual display.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("MAPROOM_WINDOW_TESTS") == null)
            Skip = "needs a virtual display";
    }
}
