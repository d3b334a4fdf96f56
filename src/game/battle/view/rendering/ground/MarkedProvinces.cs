namespace MapRoom.BattleView;

/// <summary>
/// What the colours laid over provinces become on the map. All destinations are marked alike, in brass and green: the other colours
/// belong to the countries.
/// </summary>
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
    public static MarkedProvinces Find(IProvincesPropertiesConfig provinces, ProvincesColorScheme marks, int selectedProvince)
    {
        var found = new MarkedProvinces();
        for (var i = 0; i < provinces.provincesTotal; i++)
            if (provinces.GetProvinceDataAt(i).provinceId is var province && province != selectedProvince)
                found.Add(province, marks.GetMark(province));
        return found;
    }

    private void Add(int province, Rgba mark)
    {
        if (mark.A <= 0)
            return;
        if (mark == IProvincesColorScheme.Light(mark.R))
        {
            _shining.Add(province);
            Shine = 2 * mark.R - 1;
            return;
        }
        _destinations.Add(province);
        if (mark != IProvincesColorScheme.FullProvinceColor)
            _open.Add(province);
    }
}
