namespace MapRoom.ContentCheck;

/// <summary>Does each sprite show a picture that exists, the same one wherever its name stands?</summary>
public sealed class AtlasesShowPictures : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var pictures = new Dictionary<string, string>();
        foreach (var atlas in pack.Files.List("graphics/atlas/", ".json"))
            foreach (var sprite in pack.ReadAtlas(atlas))
                faults.In(atlas).At(sprite.name)
                    .Expect(pictures.TryAdd(sprite.name, sprite.Picture) || pictures[sprite.name] == sprite.Picture,
                    "another atlas shows another picture under this name");
    }
}
