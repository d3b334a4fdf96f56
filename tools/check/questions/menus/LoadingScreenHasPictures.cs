/*
 * Checks that the loading screen has enough sprites and tips to vary, and that its sprites exist.
 */
using MapRoom.Framework;

namespace MapRoom.ContentCheck;

/// <summary>Does the loading screen have pictures that exist, and tips?</summary>
public sealed class LoadingScreenHasPictures : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var loading = pack.Get<LoadingConfig>("configs/loading");
        if (loading.sprites.Length < 2 || loading.tips.Length < 2)
            yield return "configs/loading.json: expected at least two sprites and two tips, or the same one always shows";
        // Each sprite is looked up in its own atlas, hence one call for each.
        foreach (var fault in loading.sprites.SelectMany(sprite => Find.Unknown("sprite", [(sprite.spriteName, $"configs/loading.json: {sprite.atlasName}")], pack.Sprites(sprite.atlasName))))
            yield return fault;
    }
}
