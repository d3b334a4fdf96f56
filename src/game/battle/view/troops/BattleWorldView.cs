/*
 * Holds one item per province and turns calls by province id into calls on that item.
 * FillProvincesInfo has to come first, as it alone creates items; before that most calls do
 * nothing. Signs go to the icons renderer and need no item. Moves, fights and deaths also raise
 * events, so that listeners can follow the figure or its unit type. Renderers read the items
 * through troopsItems.
 */
using System.Numerics;

namespace MapRoom.BattleView;

public sealed class BattleWorldView(WorldMap map, TroopsUnits3DModelsBuffer unitsModelsBuffer, ProvinceIconsRenderer provinceIconsRenderer)
    : BaseObject, IBattleWorldView, IMapViewCameraModeChangedListener
{
    /// <summary>
    /// The same items twice: here for lookup by id, in the list in order of creation, which
    /// FindTroopsAt relies on. Items are added to both and not removed.
    /// </summary>
    private readonly Dictionary<int, ProvinceTroopsItem> _provincesTroops = [];
    private readonly List<ProvinceTroopsItem> _troopsItems = [];

    public event TroopsStateChangedDelegate? OnTroopsMovingStarted;
    public event TroopsModelUpdatedDelegate? OnTroopsModelUpdated;
    public event TroopsStateChangedDelegate? OnTroopsAttackStarted;
    public event TroopsStateChangedDelegate? OnShowDeath;

    /// <summary>The items of all provinces.</summary>
    public IReadOnlyList<ProvinceTroopsItem> troopsItems => _troopsItems;

    public void FillProvincesInfo(IReadOnlyDictionary<int, IProvinceInfo> provincesInfo, bool showUnitsCurrentStateAnimation)
    {
        foreach (var (provinceId, info) in provincesInfo)
        {
            // The first fill creates the item, later ones reuse it. Provinces missing from the
            // dictionary keep what they show.
            if (!_provincesTroops.TryGetValue(provinceId, out var item))
                _provincesTroops[provinceId] = item = CreateItem(provinceId, info);
            item.RecallPlanes();
            item.FillWith(info.troops, showUnitsCurrentStateAnimation, updateTroopsDataOnly: false);
            ShowAirfieldIcon(provinceId, info.troops);
        }
    }

    /// <summary>
    /// The airfield sign is not set here, because it depends on the troops and changes with them in
    /// ShowAirfieldIcon.
    /// </summary>
    public void FillProvincesProperties(IReadOnlyDictionary<int, IProvinceProperties> provincesProperties)
    {
        foreach (var (provinceId, properties) in provincesProperties)
        {
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Key, properties.isKey);
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Capital, properties.isCapital);
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Armed, properties.isArmed);
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Strategical, properties.isStrategical);
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Dock, properties.isDock);
            provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Port, properties.isPort);
            provinceIconsRenderer.SetResourceAmountAt(provinceId, properties.income);
        }
    }

    public void UpdateTroopsInfoAt(int provinceId, IProvinceTroopsInfo? troopsInfo, bool updateTroopsDataOnly)
    {
        if (!_provincesTroops.TryGetValue(provinceId, out var item))
            return;
        // When troops vanish or change state, listeners are told once before the fill, while the
        // item still has its old state, and once after it. Otherwise they hear only the second
        // call.
        if (troopsInfo == null || troopsInfo.troopsState != item.currentTroopsState)
            OnTroopsModelUpdated?.Invoke(provinceId);
        item.FillWith(troopsInfo, showCurrentStateAnimation: true, updateTroopsDataOnly);
        ShowAirfieldIcon(provinceId, troopsInfo);
        OnTroopsModelUpdated?.Invoke(provinceId);
    }

    /// <summary>
    /// Where the troops are now, even in the middle of a drag; zero for a province without an item.
    /// </summary>
    public Vector3 GetProvinceTroopsPosition(int provinceId) => Find(provinceId)?.Node.Position ?? Vector3.Zero;

    /// <summary>Plates that are drawn later lie on top.</summary>
    public Vector3? FindTroopsAt(Vector2 screenPosition)
    {
        for (var i = _troopsItems.Count - 1; i >= 0; i--)
            if (_troopsItems[i].infoPanel.Covers(screenPosition))
                return _troopsItems[i].initialPosition;
        return null;
    }

    public void UpdateTroopsPositionAt(int provinceId, Vector3 newPosition) => Find(provinceId)?.SetPosition(newPosition);

    public void ShowTroopsFullInfo(int provinceId, bool show) => Find(provinceId)?.infoPanel.ShowDetails(show);

    public void ShowTroopsPointerAt(int provinceId, bool show) => Find(provinceId)?.ShowTroopsPointer(show);

    public void ResetTroopsPositionAt(int provinceId) => Find(provinceId)?.ResetPosition();

    public void ShowTroopsMoving(int sourceProvinceId, int destinationProvinceId, TroopsUnitType unitType, int unitLevel)
    {
        if (Find(sourceProvinceId) is not { } source || Find(destinationProvinceId) is not { } destination)
            return;
        // The order matters: the model for this unit type must be in place before it is turned and
        // handed to the listeners. ShowFigureOfPlate comes last, after they have received that
        // model's node.
        source.ShowModelFor(unitType, unitLevel);
        source.LookAt(ProvinceTroopsUnit3D.GetAngle(source.Node.Position, destination.Node.Position));
        source.SetTroopsState(TroopsUnitState.WaitingForMove);
        OnTroopsMovingStarted?.Invoke(sourceProvinceId, unitType, source.model?.Node);
        source.ShowFigureOfPlate();
    }

    /// <summary>
    /// Differs from ShowDefense only in passing helpers and in moveWhenIdle.
    /// </summary>
    public void ShowAttack(int fromProvinceId, int toProvinceId, TroopsUnitType unitUsedForAttack, int unitLevel,
        IReadOnlyList<(TroopsUnitType type, int level)>? helperTroops) =>
        ShowFight(fromProvinceId, toProvinceId, unitUsedForAttack, unitLevel, helperTroops, moveWhenIdle: true);

    public void ShowDefense(int fromProvinceId, int toProvinceId, TroopsUnitType unitType, int unitLevel) =>
        ShowFight(fromProvinceId, toProvinceId, unitType, unitLevel, helperTroops: null, moveWhenIdle: false);

    public void ShowDeath(int provinceId, TroopsAnimationEventDelegate? finishedCallback)
    {
        if (Find(provinceId) is not { } item)
        {
            // Nothing will be animated, but the caller may be waiting for the end, so it is told
            // at once.
            finishedCallback?.Invoke();
            return;
        }
        item.ShowDeath(finishedCallback);
        OnShowDeath?.Invoke(provinceId, item.activeUnitType, model: null);
    }

    public void ShowAirUnitsDeath(int provinceId, IReadOnlyList<TroopsUnitType> deadUnitTypes)
    {
        if (Find(provinceId) is not { } item)
            return;
        // Listeners hear of the first type only, however many units died, so the list must not be
        // empty.
        OnShowDeath?.Invoke(provinceId, deadUnitTypes[0], model: null);
        item.ShowAirUnitsDeath(deadUnitTypes);
    }

    public void ResetProvinceTroopsRotation(int provinceId) => Find(provinceId)?.ResetRotation();

    /// <summary>
    /// Needs items at both ends. The planes are sent to the victim's resting place, which a drag
    /// doesn't shift.
    /// </summary>
    public void ShowPatrolAnimation(int sourceProvinceId, int victimProvinceId, int unitsTotal, int unitsLevel)
    {
        if (Find(victimProvinceId) is { } victim)
            Find(sourceProvinceId)?.ActivatePatrolUnits(victim.initialPosition, unitsTotal, unitsLevel);
    }

    public void UpdatePatrolTarget(int sourceProvinceId, int victimProvinceId)
    {
        if (Find(victimProvinceId) is { } victim)
            Find(sourceProvinceId)?.UpdatePatrolUnitsTarget(victim.initialPosition);
    }

    /// <summary>
    /// Only the source is looked up, so a patrol can be ended without regard to its victim.
    /// </summary>
    public void FinishPatrolAnimation(int sourceProvinceId, int patrolUnitsTotal, int killedPatrolUnitsTotal) =>
        Find(sourceProvinceId)?.DeactivatePatrolUnits(patrolUnitsTotal, killedPatrolUnitsTotal);

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle)
    {
        foreach (var item in _provincesTroops.Values)
            item.InitializeForMapZoomLevel(level);
        provinceIconsRenderer.ShowForZoomLevel(level);
    }

    /// <summary>
    /// Shared by attack and defence; nothing happens unless both provinces have items. As with
    /// moving, the listeners are called between ShowModelFor and ShowFigureOfPlate, so that they
    /// get the fighting unit's model.
    /// </summary>
    private void ShowFight(int fromProvinceId, int toProvinceId, TroopsUnitType unitType, int unitLevel,
        IReadOnlyList<(TroopsUnitType type, int level)>? helperTroops, bool moveWhenIdle)
    {
        if (Find(fromProvinceId) is not { } from || Find(toProvinceId) is not { } to)
            return;
        // Resting places give the direction of the fight, whatever place a drag has given the
        // troops.
        var fromPosition = from.initialPosition;
        var toPosition = to.initialPosition;
        from.ShowModelFor(unitType, unitLevel);
        from.ShowAttackAnimation(fromPosition, toPosition, helperTroops, moveWhenIdle);
        OnTroopsAttackStarted?.Invoke(fromProvinceId, from.activeUnitType, from.model?.Node);
        from.ShowFigureOfPlate();
    }

    private ProvinceTroopsItem? Find(int provinceId) => _provincesTroops.GetValueOrDefault(provinceId);

    /// <summary>
    /// Null troops match no pattern, so they take the sign away.
    /// </summary>
    private void ShowAirfieldIcon(int provinceId, IProvinceTroopsInfo? troops) =>
        provinceIconsRenderer.ShowIconAt(provinceId, ProvincePropertyType.Airfield, troops is { provinceHasAirTroops: true });

    /// <summary>
    /// Adds the item to the list only; the caller enters it in the dictionary. Place and rotation
    /// are set before the node joins the map, so it enters the map's tree ready.
    /// </summary>
    private ProvinceTroopsItem CreateItem(int provinceId, IProvinceInfo info)
    {
        var node = new Node(map.Node.Stage, "troops") { LocalPosition = info.provinceCenter };
        var item = node.Add(new ProvinceTroopsItem(provinceId, unitsModelsBuffer.models));
        item.SetTroopsRotation(info.provinceTroopsRotation);
        node.SetParent(map.Node);
        _troopsItems.Add(item);
        return item;
    }
}
