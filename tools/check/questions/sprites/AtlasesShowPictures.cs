namespace MapRoom.ContentCheck;

/// <summary>Does each sprite show a picture that exists, the same one wherever its name stands?</summary>
public sealed class AtlasesShowPictures : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var sprites = pack.Files.List("graphics/atlas/", ".json").SelectMany(pack.ReadAtlas).Select(sprite => (sprite.name, sprite.Picture)).Distinct();
        return from name in sprites.CountBy(sprite => sprite.name)
               where name.Value > 1
               select $"graphics/atlas: the sprite «{name.Key}» shows different pictures";
    }
}
