namespace MapRoom.Tests.Kit;

/// <summary>Where tests find the game's content and leave files of their own.</summary>
public static class Folders
{
    /// <summary>The content as it lies in the repository.</summary>
    public static readonly string Content = FindContent();

    private static readonly Lazy<string> Temporary = new(CreateTemporary);

    /// <summary>A new empty folder that goes when the tests end.</summary>
    public static string NewTemporary() => Directory.CreateDirectory(Path.Combine(Temporary.Value, Path.GetRandomFileName())).FullName;

    private static string CreateTemporary()
    {
        var path = Directory.CreateTempSubdirectory("maproom-test-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(path, recursive: true);
        return path;
    }

    private static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "MapRoom.slnx")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests run outside the repository");
    }
}
