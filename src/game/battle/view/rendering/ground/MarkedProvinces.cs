namespace MapRoom.BattleView;

/// <summary>The marked provinces by what the map draws on them.</summary>
public sealed class MarkedProvinces
{
    public static readonly MarkedProvinces None = new();

    private readonly List<int> _destinations = [], _open = [], _shining = [];

    private MarkedProvinces()
    {
    }

    public IReadOnlyList<int> Destinations => _destinations;

    /// <summary>The destinations that have room.</summary>
    public IReadOnlyList<int> Open => _open;

    /// <summary>Provinces that the player is to look at, and how bright they are, from 0 to 1.</summary>
    public IReadOnlyList<int> Shining => _shining;
    public float Shine { get; private set; }

    /// <summary>The selected province has a look of its own.</summary>
    public static MarkedProvinces Find(IProvincesPropertiesConfig provinces, ProvincesMarks marks, int selectedProvince)
    {
        var found = new MarkedProvinces();
        for (var i = 0; i < provinces.provincesTotal; i++)
            if (provinces.GetProvinceDataAt(i).provinceId is var province && province != selectedProvince)
                found.Add(province, marks.GetMark(province));
        found.Shine = found._shining.Count > 0 ? marks.brightness : 0;
        return found;
    }

    private void Add(int province, ProvinceMark? mark)
    {
        if (mark is ProvinceMark.Destination or ProvinceMark.FullDestination)
            _destinations.Add(province);
        if (mark is ProvinceMark.Destination)
            _open.Add(province);
        if (mark is ProvinceMark.Shining)
            _shining.Add(province);
    }
}
