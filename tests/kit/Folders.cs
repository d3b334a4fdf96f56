namespace MapRoom.Tests.Kit;

/// <summary>Where tests find the game's content and leave files of their own.</summary>
public static class Folders
{
    /// <summary>The content as it lies in the repository.</summary>
    public static readonly string Content = FindContent();

    /// <summary>A new empty folder.</summary>
    public static string NewTemporary() => Directory.CreateTempSubdirectory("maproom-test-").FullName;

    private static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "MapRoom.slnx")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests run outside the repository");
    }
}
