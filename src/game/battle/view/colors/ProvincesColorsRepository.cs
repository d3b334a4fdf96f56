/*
 * Keeps the colour of each province's owner, and a switch that is read from the store at
 * construction and written back at each toggle. An update saves the colour before it raises
 * OnMapViewChanged, so a listener that asks for the owner's colour during the event gets the new
 * one.
 */
namespace MapRoom.BattleView;

public sealed class ProvincesColorsRepository(IProvincesRectsConfig provincesRectsConfig, IGeneralGameConfig gameConfig, Store store)
    : BaseObject, IProvincesColorsRepository, IMapViewChanger
{
    private const string UseSolidColorsSettingsKey = "__USOCFP__";

    private readonly Dictionary<int, Rgba> _ownersColors = [];
    /// <summary>
    /// Refilled for each update, so listeners must read it during the event and not keep it.
    /// </summary>
    private readonly EntitiesPool<ChangedMapRect> _updatedRect = new(1);

    public event MapViewChangedDelegate? OnMapViewChanged;

    public bool useSolidOrdinaryColorForProvinces { get; private set; } =
        store.Get(UseSolidColorsSettingsKey, gameConfig.mapColorsEnabledByDefault);

    public void UpdateProvinceColor(int provinceId, Rgba color)
    {
        _ownersColors[provinceId] = color;
        _updatedRect.Clear();
        _updatedRect.AddEntity(new ChangedMapRect(provinceId, provincesRectsConfig.GetProvinceRect(provinceId)));
        OnMapViewChanged?.Invoke(_updatedRect);
    }

    public Rgba GetProvinceOwnerColor(int provinceId) => _ownersColors.GetValueOrDefault(provinceId);

    public void SwitchOrdinaryProvincesColorsAlpha()
    {
        useSolidOrdinaryColorForProvinces = !useSolidOrdinaryColorForProvinces;
        store.Set(UseSolidColorsSettingsKey, useSolidOrdinaryColorForProvinces);
    }
}
