namespace MapRoom.World;

public sealed class ProvincesRepository
    : AsyncDataInitializer<IProvincesPropertiesConfig, IProvincesNeighboursConfig, IPortsProvider>, IProvincesRepository
{
    private IProvince[] _provinces = [];
    private int _minProvinceId;

    public int provincesTotal => _provinces.Length;

    public IProvince GetProvinceAt(int index) => _provinces[index];

    public IProvince GetProvinceBy(int provinceId) => _provinces[provinceId - _minProvinceId];

    public override IEnumerator LoadData(IProvincesPropertiesConfig properties, IProvincesNeighboursConfig adjacent, IPortsProvider ports)
    {
        var data = Enumerable.Range(0, properties.provincesTotal).Select(properties.GetProvinceDataAt).ToArray();
        _minProvinceId = data.Min(static province => province.provinceId);
        var water = data.Where(static province => province.provinceOcean).Select(static province => province.provinceId).ToHashSet();
        _provinces = new IProvince[data.Max(static province => province.provinceId) - _minProvinceId + 1];
        foreach (var province in data)
            _provinces[province.provinceId - _minProvinceId] =
                new Province(province, FindNeighbours(province.provinceId, adjacent, ports, water));
        yield return null;
    }

    /// <summary>A port that is also adjacent is linked once, by its sea route.</summary>
    private static IProvinceNeighbour[] FindNeighbours(
        int provinceId, IProvincesNeighboursConfig adjacent, IPortsProvider ports, HashSet<int> water)
    {
        var partners = ports.GetNeighbourPortsFor(provinceId);
        return
        [
            .. partners.Select(id => new ProvincePortNeighbour(id, ports)),
            .. adjacent.GetProvinceNeighbours(provinceId).Except(partners)
                .Select(id => new ProvinceNearestNeighbour(id, water.Contains(id))),
        ];
    }
}
