/*
 * Lends figures to the map and takes them back, so that a figure is created only when its template
 * has no free one. LoadData must have finished before GetModelFor is called, as the templates come
 * from the loaded asset. A lent figure is active and stands in the list of models in use; a
 * released one is inactive and waits in its template's queue.
 */
using System.Numerics;

namespace MapRoom.BattleView;

public sealed class TroopsUnits3DModelsBuffer(WorldMap map)
    : AsyncDataInitializer<IAssetsContainer>, ITroopsUnits3DModelsBuffer, IMapViewCameraModeChangedListener
{
    private readonly Dictionary<TroopsUnitTemplate, Queue<ProvinceTroopsUnit3D>> _cache = [];
    private readonly List<ProvinceTroopsUnit3D> _modelsInUse = [];
    private IAssetEntity<TroopsUnitModels>? _models;
    private bool _useModels3DMode = true;

    /// <summary>Figures that are out on the map at the moment.</summary>
    public IReadOnlyList<ProvinceTroopsUnit3D> modelsInUse => _modelsInUse;

    /// <summary>All figures of the game, from the end of this service's loading.</summary>
    public TroopsUnitModels models => _models?.obj ?? throw new InvalidOperationException("The figures of the map are not loaded");

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        _models = assetsContainer.LoadAssetAsync<TroopsUnitModels>(TroopsUnitModelsAssets.Address);
        yield return _models;
    }

    /// <summary>A free figure of this set, type and level; a new one when none is free.</summary>
    public BufferedTroopsUnitModel GetModelFor(TroopsSetType troopsSet, TroopsUnitType unitType, int unitLevel)
    {
        // The index counts from 0 and is capped at the last figure: with three figures, level 5
        // gives index 2.
        var (index, template) = models.GetModelFor(troopsSet, unitType, unitLevel);
        if (template == null)
            throw new InvalidDataException($"models/units has no figure for {troopsSet} {unitType}");
        if (!GetQueue(template).TryDequeue(out var model))
            model = template.Create(map.Node);
        model.SetParameters(unitType, index, troopsSet);
        model.Node.SetActive(true);
        // A waiting figure misses zoom changes, so it has to take up the present mode when it is
        // lent again.
        Show(model);
        _modelsInUse.Add(model);
        return new BufferedTroopsUnitModel(template, unitType, model);
    }

    public void ReleaseModel(BufferedTroopsUnitModel bufferedModel)
    {
        var model = bufferedModel.model;
        _modelsInUse.Remove(model);
        // An inactive figure is not queued, so a second release cannot put it into the queue twice
        // and have it lent to two owners.
        if (!model.Node.IsActiveSelf)
            return;
        model.Node.Position = Vector3.Zero;
        model.Node.SetActive(false);
        GetQueue(bufferedModel.template).Enqueue(model);
    }

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle)
    {
        // The comparison relies on the order of the enum: X2View3D and every value below it show
        // figures in 3D.
        _useModels3DMode = level <= MapViewCameraZoomLevel.X2View3D;
        foreach (var model in _modelsInUse)
            Show(model);
    }

    private void Show(ProvinceTroopsUnit3D model)
    {
        if (_useModels3DMode)
            model.Enter3DMode();
        else
            model.Enter2DMode();
    }

    private Queue<ProvinceTroopsUnit3D> GetQueue(TroopsUnitTemplate template)
    {
        // Templates are compared by reference, so each has its own queue, made when first asked
        // for.
        if (!_cache.TryGetValue(template, out var queue))
            _cache[template] = queue = new Queue<ProvinceTroopsUnit3D>();
        return queue;
    }
}
