using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

/// <summary>A copy of the game's content in which one file at a time is corrupted.</summary>
public sealed class BrokenCopy : IDisposable
{
    public BrokenCopy()
    {
        Folder = Folders.NewTemporary();
        foreach (var file in Directory.EnumerateFiles(Folders.Content, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(Folder, Path.GetRelativePath(Folders.Content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public string Folder { get; }

    /// <summary>Replaces the first occurrence of a text, and restores the file when the returned object is disposed.</summary>
    public IDisposable Corrupt(string name, string text, string wrong)
    {
        var file = Path.Combine(Folder, name);
        var sound = File.ReadAllText(file);
        var place = sound.IndexOf(text, StringComparison.Ordinal);
        Assert.True(place >= 0, $"{name} no longer holds {text}");
        File.WriteAllText(file, sound[..place] + wrong + sound[(place + text.Length)..]);
        return new Repair(() => File.WriteAllText(file, sound));
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);

    private sealed class Repair(Action repair) : IDisposable
    {
        public void Dispose() => repair();
    }
}
