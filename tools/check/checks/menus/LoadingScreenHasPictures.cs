namespace MapRoom.ContentCheck;

/// <summary>Does the loading screen have pictures that exist, and tips?</summary>
public sealed class LoadingScreenHasPictures : IContentCheck
{
    private const string Address = "configs/loading";

    public void Run(Pack pack, Faults faults)
    {
        var loading = pack.Get<LoadingConfig>(Address);
        faults.In(Address).Expect(loading.sprites.Length > 1 && loading.tips.Length > 1,
            "needs two sprites and two tips or more, or the same one always shows");
        foreach (var sprite in loading.sprites)
            faults.In(Address).At(sprite.atlasName).Known("sprite", sprite.spriteName, pack.Sprites(sprite.atlasName));
    }
}
