namespace MapRoom.ContentCheck;

/// <summary>Do province ids run from 1 or more without a gap? Look-ups by id are plain array reads.</summary>
public sealed class ProvinceIdsFollowEachOther : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var (name, map) in pack.Maps)
            faults.At($"map {name}").Expect(map.Ids.SequenceEqual(Enumerable.Range(Math.Max(1, map.Ids[0]), map.Ids.Length)),
                "province ids have a gap or do not begin with 1 or more");
    }
}
