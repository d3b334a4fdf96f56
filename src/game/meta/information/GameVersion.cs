namespace MapRoom.Meta;

internal static class GameVersion
{
    private const string Release = "R";

    /// <summary>As the player reads it: "1.2.3R".</summary>
    public static string text => typeof(GameVersion).Assembly.GetName().Version!.ToString(fieldCount: 3) + Release;
}
