namespace MapRoom.Engine.Assets;

/// <summary>
/// An index of the content's files by address and extension. Lookups go through the index only, so an address from a save can never
/// be used for path traversal.
/// </summary>
public sealed class ContentFolder
{
    private readonly SortedDictionary<string, string> _files = new(StringComparer.Ordinal);

    public ContentFolder(string path)
    {
        Path = System.IO.Path.GetFullPath(path);
        if (!Directory.Exists(Path))
            throw new DirectoryNotFoundException($"The game's content is missing: there is no folder {Path}");
        foreach (var file in Directory.EnumerateFiles(Path, "*", SearchOption.AllDirectories))
            _files[System.IO.Path.GetRelativePath(Path, file).Replace('\\', '/')] = file;
    }

    public string Path { get; }

    /// <summary>The full path of a file, or null when there is none.</summary>
    public string? Find(string address, string extension) => _files.GetValueOrDefault(address + extension);

    /// <summary>The full path of a file that has to be there.</summary>
    public string Get(string address, string extension) =>
        Find(address, extension) ?? throw Unknown.Name("file", address + extension, _files.Keys);

    /// <summary>The addresses of all files with this extension below a folder such as "texts/en/", in alphabetical order.</summary>
    public IEnumerable<string> List(string folder, string extension)
    {
        foreach (var name in _files.Keys)
            if (name.StartsWith(folder, StringComparison.Ordinal) && name.EndsWith(extension, StringComparison.Ordinal))
                yield return name[..^extension.Length];
    }
}
