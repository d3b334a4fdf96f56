/*
 * Brings changes of ownership to the map: colours into the owners' render target, lines into the
 * border meshes. Event handlers only collect what changed, as a set of provinces, one joined
 * rectangle and a flag. Update then recolours vertices and rebuilds borders, and PaintForNextFrame
 * renders the rectangle with its glow. Update must come first, because the rectangle is forgotten
 * once painted and would otherwise keep the old colours.
 */
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Follows the owners of provinces: their colours, their borders and the front.</summary>
public sealed class OwnersView : IDisposable
{
    private readonly OwnersTarget _target;
    private readonly BorderView _borderView;
    private readonly MapPictureServices _services;
    private readonly IProvincesPropertiesConfig _provinces;
    private readonly int _mapWidth;
    /// <summary>
    /// A set, so that a province reported several times between two updates is recoloured once.
    /// </summary>
    private readonly HashSet<int> _changedProvinces = [];
    /// <summary>
    /// In map pixels; null while there is nothing to paint.
    /// </summary>
    private MapRect? _changedArea;
    private bool _haveBordersChanged = true;

    public OwnersView(
        GraphicsDevice device, EffectShelf effects, WorldMap map, MapShapes shapes, CellGrid grid, BorderNet borders,
        MapPictureServices services)
    {
        _services = services;
        _provinces = map.provincesConfig;
        _mapWidth = map.generalConfig.mapWidthInPixels;
        _target = new OwnersTarget(device, effects, grid.Ground, map.provincesConfig, shapes);
        _borderView =
            new BorderView(device, effects, borders, [.. shapes.rivers.Select(river => river.points)], grid, map.data.terrain.HeightAt);
        // Every province counts as changed at first, so the first Update gives the land its
        // colours.
        for (var i = 0; i < _provinces.provincesTotal; i++)
            _changedProvinces.Add(_provinces.GetProvinceDataAt(i).provinceId);
        services.terrain.OnRepaintRequired += TakeChangedArea;
        services.colors.OnMapViewChanged += TakeChangedProvinces;
        services.front.OnMapViewChanged += TakeChangedBorders;
        services.relations.OnChanged += ChangeRelations;
    }

    public RenderTarget2D Texture => _target.Texture;

    public void Update()
    {
        // Sea provinces are skipped, as they have no owner's colour; so are numbers without data.
        foreach (var province in _changedProvinces)
            if (_provinces.GetProvinceDataBy(province) is { provinceOcean: false })
                _target.SetColour(province, _services.colors.GetProvinceOwnerColor(province));
        _changedProvinces.Clear();
        // The new meshes are only built here. They reach the glow when a dirty rectangle is next
        // painted.
        if (_haveBordersChanged)
            _borderView.ShowOwners(_services.front, AreAtWar);
        _haveBordersChanged = false;
    }

    /// <summary>
    /// Renders the dirty rectangle, at most once a frame. Call it after the map has been drawn, or the ground's draw calls would stall
    /// on the render target.
    /// </summary>
    public void PaintForNextFrame(GraphicsDevice device)
    {
        if (_changedArea is not { } area)
            return;
        // Forgotten before painting, so that a rectangle reported from here on counts for the next
        // time.
        _changedArea = null;
        // The argument is evaluated first: the target is bound and its alpha reset in the
        // rectangle, and only then is the glow written into it.
        _borderView.PaintGlow(_target.Paint(area, _mapWidth));
        // Both steps leave the owners' target bound, so the back buffer is put back here.
        device.SetRenderTarget(null);
    }

    public void DrawBorders(MapFrame frame) => _borderView.Draw(frame, _services.terrain.layers, _services.water.layers);

    /// <summary>For marks; the effect is applied by the caller.</summary>
    public void DrawProvince(int province) => _target.Draw(province);

    public void Dispose()
    {
        // Handlers go before the meshes and the target, so that no event reaches this object once
        // they are gone.
        _services.terrain.OnRepaintRequired -= TakeChangedArea;
        _services.colors.OnMapViewChanged -= TakeChangedProvinces;
        _services.front.OnMapViewChanged -= TakeChangedBorders;
        _services.relations.OnChanged -= ChangeRelations;
        _target.Dispose();
        _borderView.Dispose();
    }

    /// <summary>
    /// Relations hold between owners, so both provinces are first translated by the front.
    /// </summary>
    private bool AreAtWar(int province, int neighbour) =>
        _services.relations.AreAtWar(_services.front.GetOwner(province), _services.front.GetOwner(neighbour));

    private void TakeChangedProvinces(IReadOnlyEntitiesCollection<ChangedMapRect> rects)
    {
        for (var i = 0; i < rects.entitiesTotal; i++)
            _changedProvinces.Add(rects[i].provinceId);
    }

    private void TakeChangedBorders(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveBordersChanged = true;

    /// <summary>
    /// Several rectangles are joined into one, which may cover ground between them that hasn't
    /// changed but needs a single paint.
    /// </summary>
    private void TakeChangedArea(MapRect pixels) => _changedArea = _changedArea is { } area ? area.Join(pixels) : pixels;

    private void ChangeRelations() => _haveBordersChanged = true;
}
