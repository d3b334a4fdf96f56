/*
 * Keeps which signs and what income each province has, and which of them the current zoom level
 * lets through. ShowIconAt and SetResourceAmountAt change the data, ShowForZoomLevel changes only
 * the filter, and the queries combine both when asked. No event is raised, so whoever draws must
 * ask again.
 */
namespace MapRoom.BattleView;

/// <summary>The signs that provinces carry, and their incomes.</summary>
public sealed class ProvinceIconsRenderer : BaseObject
{
    /// <summary>
    /// A bit mask per province, with the type's value as the bit's position: Port (0) and Capital
    /// (3) together give 1 + 8 = 9.
    /// </summary>
    private readonly Dictionary<int, int> _signs = [];
    private readonly Dictionary<int, int> _incomes = [];
    private bool _isPolitical;

    public ProvinceIconsMode mode { get; private set; }

    /// <summary>Only the landscape level shows incomes.</summary>
    public bool showsIncomes { get; private set; }

    public bool HasIcon(int provinceId, ProvincePropertyType type) => (_signs.GetValueOrDefault(provinceId) & (1 << (int)type)) != 0;

    /// <summary>The political map has room for one sign: that of a capital, else that of a key province.</summary>
    public bool ShowsIcon(int provinceId, ProvincePropertyType type) => HasIcon(provinceId, type)
        && (!_isPolitical || type == ProvincePropertyType.Capital
            || type == ProvincePropertyType.Key && !HasIcon(provinceId, ProvincePropertyType.Capital));

    /// <summary>0 for none.</summary>
    public int GetIncome(int provinceId) => _incomes.GetValueOrDefault(provinceId);

    public void ShowIconAt(int provinceId, ProvincePropertyType type, bool show)
    {
        // The XOR flips the bit, so it may run only when the state differs. Hiding Port in 9 gives
        // 8; a second call to hide it changes nothing.
        if (HasIcon(provinceId, type) != show)
            _signs[provinceId] = _signs.GetValueOrDefault(provinceId) ^ (1 << (int)type);
    }

    public void SetResourceAmountAt(int provinceId, int resourcesAmount) => _incomes[provinceId] = resourcesAmount;

    public void ShowForZoomLevel(MapViewCameraZoomLevel level)
    {
        mode = level switch
        {
            MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D => ProvinceIconsMode.Landscape3D,
            MapViewCameraZoomLevel.X5View2DDiplomatic => ProvinceIconsMode.Hidden,
            _ => ProvinceIconsMode.Flat,
        };
        showsIncomes = level == MapViewCameraZoomLevel.X3View2DLandscape;
        _isPolitical = level == MapViewCameraZoomLevel.X4View2DPolitical;
    }
}
