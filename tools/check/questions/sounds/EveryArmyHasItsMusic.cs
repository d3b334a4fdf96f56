using MapRoom.Engine.Sounds;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Is there a playlist for the menus, the tutorial and each set of troops, with two songs or more?</summary>
public sealed class EveryArmyHasItsMusic : IQuestion
{
    private const string File = "audio/playlists.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var lists = pack.Get<PlaylistsConfig>("audio/playlists").playlists;
        var expected = Enum.GetNames<TroopsSetType>().Select(set => $"battle_{set.ToLowerInvariant()}").Concat(["meta", "tutorial"]).ToArray();
        return Find.Differences("the playlist", expected, lists.Keys, File)
            .Concat(from list in lists where list.Value.Length < 2 select $"{File}: {list.Key} has {list.Value.Length} songs, expected two or more");
    }
}
