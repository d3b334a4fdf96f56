namespace MapRoom.ContentCheck;

/// <summary>Do province ids run from 1 or more without a gap? Look-ups by id are plain array reads.</summary>
public sealed class ProvinceIdsFollowEachOther : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from map in pack.Maps.Values
        from index in Enumerable.Range(0, map.Provinces.Length)
        let expected = Math.Max(1, map.Provinces[0].provinceId) + index
        where map.Provinces[index].provinceId != expected
        select $"{map.Address}: provinces[{index}] has the id {map.Provinces[index].provinceId}, expected {expected}";
}
