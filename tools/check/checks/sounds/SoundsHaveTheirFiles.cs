namespace MapRoom.ContentCheck;

/// <summary>Does each sound and each playlist name files that exist?</summary>
public sealed class SoundsHaveTheirFiles : IContentCheck
{
    private const string Songs = "audio/playlists";

    public void Run(Pack pack, Faults faults)
    {
        var sounds = FilesBelow("audio/sounds/", pack);
        var songs = FilesBelow("audio/music/", pack);
        foreach (var bank in pack.Files.List("audio/sounds/groups/", ".json"))
        {
            var groups = pack.Get<SoundBank>(bank).groups;
            faults.In(bank).Once("sound", groups.Select(sound => sound.group));
            foreach (var sound in groups)
                faults.In(bank).At(sound.group).Known("file", sound.files, sounds);
        }
        foreach (var (name, files) in pack.Get<PlaylistsConfig>(Songs).playlists)
            faults.In(Songs).At(name).Known("song", files, songs);
    }

    private static HashSet<string> FilesBelow(string folder, Pack pack) =>
        [.. pack.Files.List(folder, ".ogg").Select(address => $"{address[folder.Length..]}.ogg")];
}
