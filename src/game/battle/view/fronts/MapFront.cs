namespace MapRoom.BattleView;

/// <summary>Fronts run where the owners of neighbour provinces may attack each other. Each border has two sides.</summary>
public sealed class MapFront(IProvincesRectsConfig provincesRectsConfig, IProvincesPropertiesConfig provincesConfig)
    : BaseObject, IMapFront, IMapViewChanger
{
    private readonly Dictionary<(int Province, int Neighbour), FrontSide> _sides = [];
    private readonly Dictionary<int, int> _owners = [];
    private readonly EntitiesPool<ChangedMapRect> _updatedRects = new(provincesConfig.provincesTotal);

    public event MapViewChangedDelegate? OnMapViewChanged;

    /// <summary>The side of the province's border that lies within the province.</summary>
    public FrontSide GetSide(int provinceId, int neighbourProvinceId) => _sides.GetValueOrDefault((provinceId, neighbourProvinceId));

    /// <summary>The country that the map shows as the province's owner; a replay may still have to catch up with the battle.</summary>
    public int GetOwner(int provinceId) => _owners.GetValueOrDefault(provinceId);

    public void UpdateFrontsAt(IMapProvince province)
    {
        _updatedRects.Clear();
        _owners[province.provinceId] = province.ownerCountryId;
        Report(province.provinceId);
        foreach (var (neighbourId, status) in province.neighbours)
        {
            _sides[(province.provinceId, neighbourId)] = GetSide(province.isUserProvince, status);
            _sides[(neighbourId, province.provinceId)] = GetSide(status == ProvinceOwnerStatus.BelongsToUser, status);
            Report(neighbourId);
        }
        OnMapViewChanged?.Invoke(_updatedRects);
    }

    private static FrontSide GetSide(bool belongsToUser, ProvinceOwnerStatus neighbourStatus) => neighbourStatus switch
    {
        ProvinceOwnerStatus.BelongsToSameCountry => FrontSide.None,
        ProvinceOwnerStatus.BelongsToAlly => FrontSide.Border,
        _ => belongsToUser ? FrontSide.User : FrontSide.Enemy,
    };

    private void Report(int provinceId) =>
        _updatedRects.AddEntity(new ChangedMapRect(provinceId, provincesRectsConfig.GetProvinceRect(provinceId)));
}
