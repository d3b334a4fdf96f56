namespace MapRoom.ContentCheck;

/// <summary>Is there a playlist for the menus, the tutorial and each set of troops, with two songs or more?</summary>
public sealed class EveryArmyHasItsMusic : IContentCheck
{
    private const string Address = "audio/playlists";

    public void Run(Pack pack, Faults faults)
    {
        var lists = pack.Get<PlaylistsConfig>(Address).playlists;
        string[] expected = ["meta", "tutorial", .. Enum.GetNames<TroopsSetType>().Select(set => $"battle_{set.ToLowerInvariant()}")];
        faults.In(Address).Exactly("playlist", lists.Keys, expected);
        foreach (var (name, songs) in lists)
            faults.In(Address).At(name).Expect(songs.Length > 1, "needs two songs or more");
    }
}
