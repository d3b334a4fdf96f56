/*
 * Gives the view its picture of the battle, gathered from the repository, the troops provider and
 * the drag handler. It stores nothing: its events hand subscribers on to the sources, and both
 * queries build a new dictionary through Describe.
 */
using System.Numerics;
using MapRoom.Hud;

namespace MapRoom.BattleView;

public sealed class BattleWorldModel(
    IProvinceTroopsInfoProvider troopsInfoProvider, IProvincesRepository provincesRepository, IProvincesTroopsDragHandler troopsDragHandler)
    : BaseObject, IBattleWorldModel
{
    /// <summary>
    /// Subscribers are attached to the drag handler itself, so this class never raises the event.
    /// </summary>
    public event ProvinceTroopsDraggedDelegate? OnProvinceTroopsDragged
    {
        add => troopsDragHandler.OnTroopsDragged += value;
        remove => troopsDragHandler.OnTroopsDragged -= value;
    }

    public event ProvinceTroopsDragFinishedDelegate? OnProvinceTroopsDragFinished
    {
        add => troopsDragHandler.OnTroopsDragFinished += value;
        remove => troopsDragHandler.OnTroopsDragFinished -= value;
    }

    public event ProvinceTroopsInfoChangedDelegate? OnProvinceTroopsInfoChanged
    {
        add => troopsInfoProvider.OnProvinceTroopsInfoChanged += value;
        remove => troopsInfoProvider.OnProvinceTroopsInfoChanged -= value;
    }

    /// <summary>
    /// Troops are fetched once for the whole query; a province without an entry gets null troops,
    /// which the view takes as none.
    /// </summary>
    public IReadOnlyDictionary<int, IProvinceInfo> GetProvincesInfo()
    {
        var troops = troopsInfoProvider.GetProvincesTroopsInfo();
        return Describe<IProvinceInfo>(province => new ProvinceInfo(province, troops.GetValueOrDefault(province.id)));
    }

    public IReadOnlyDictionary<int, IProvinceProperties> GetProvincesProperties() =>
        Describe<IProvinceProperties>(province => new ProvinceProperties(province));

    /// <summary>
    /// Keyed by province id, not by repository index. Neutral provinces and empty places are left
    /// out, and so the view makes no items for them.
    /// </summary>
    private Dictionary<int, T> Describe<T>(Func<IProvince, T> describe)
    {
        var all = new Dictionary<int, T>();
        for (var i = 0; i < provincesRepository.provincesTotal; i++)
            if (provincesRepository.GetProvinceAt(i) is { neutral: false } province)
                all[province.id] = describe(province);
        return all;
    }

    /// <summary>
    /// The centre and rotation are read from the province at each access, while the troops stay
    /// those found when the query ran.
    /// </summary>
    private sealed class ProvinceInfo(IProvince province, IProvinceTroopsInfo? troopsThere) : BaseObject, IProvinceInfo
    {
        public Vector3 provinceCenter => province.center;
        public Vector3 provinceTroopsRotation => province.troopsRotation;
        public IProvinceTroopsInfo? troops => troopsThere;
    }

    /// <summary>
    /// A live window on the province: values read later may differ from those at the query.
    /// </summary>
    private sealed class ProvinceProperties(IProvince province) : BaseObject, IProvinceProperties
    {
        public bool isKey => province.isKey;
        public bool isCapital => province.isCapital;
        public bool isArmed => province.armed;
        public bool isStrategical => province.isStrategical;
        public bool isDock => province.dock;
        public bool isPort => province.isPort;
        public int income => province.provinceOwnerTurnIncome;
    }
}
