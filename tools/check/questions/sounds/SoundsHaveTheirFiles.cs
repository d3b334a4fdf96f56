using MapRoom.Engine.Sounds;

namespace MapRoom.ContentCheck;

/// <summary>Does each sound and each playlist name files that exist?</summary>
public sealed class SoundsHaveTheirFiles : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var (sounds, songs) = (FilesBelow("audio/sounds/", pack), FilesBelow("audio/music/", pack));
        var banks = pack.Files.List("audio/sounds/groups/", ".json").ToArray();
        return
        [
            .. from bank in banks
               from sound in pack.Get<SoundBank>(bank).groups
               from fault in Find.Unknown("file", sound.files.Select(file => (file, $"{bank}.json: {sound.group}")), sounds)
               select fault,
            .. banks.SelectMany(bank => Find.Repeated("the sound", pack.Get<SoundBank>(bank).groups.Select(sound => sound.group), $"{bank}.json")),
            .. from list in pack.Get<PlaylistsConfig>("audio/playlists").playlists
               from fault in Find.Unknown("song", list.Value.Select(song => (song, $"audio/playlists.json: {list.Key}")), songs)
               select fault,
        ];
    }

    private static string[] FilesBelow(string folder, Pack pack) => [.. pack.Files.List(folder, ".ogg").Select(address => $"{address[folder.Length..]}.ogg")];
}
