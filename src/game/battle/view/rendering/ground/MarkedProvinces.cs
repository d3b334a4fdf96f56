namespace MapRoom.BattleView;

/// <summary>The marked provinces by what the map draws on them.</summary>
/// <param name="Open">The destinations that have room.</param>
/// <param name="Shining">Provinces that the player is to look at.</param>
/// <param name="Shine">How bright they are, from 0 to 1.</param>
public sealed record MarkedProvinces(int[] Destinations, int[] Open, int[] Shining, float Shine)
{
    public static readonly MarkedProvinces None = new([], [], [], Shine: 0);

    /// <summary>The selected province has a look of its own.</summary>
    public static MarkedProvinces Find(IProvincesPropertiesConfig provinces, ProvincesMarks marks, int selectedProvince)
    {
        var byMark = Enumerable.Range(0, provinces.provincesTotal).Select(i => provinces.GetProvinceDataAt(i).provinceId)
            .Where(province => province != selectedProvince).ToLookup(marks.GetMark);
        int[] open = [.. byMark[ProvinceMark.Destination]], shining = [.. byMark[ProvinceMark.Shining]];
        return new MarkedProvinces([.. open, .. byMark[ProvinceMark.FullDestination]], open, shining,
            shining.Length > 0 ? marks.brightness : 0);
    }
}
