using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>The map renderer: owns all render passes and runs them in order.</summary>
public sealed class MapPicture : IWorldView, IDisposable
{
    private const int CellColumns = 32, CellRows = 20, AtlasSize = 1024, LettersSize = 1024;

    /// <summary>The paper around the printed map; the camera may look a little beyond its edge.</summary>
    private static readonly Microsoft.Xna.Framework.Color Margin = new(206, 191, 154);

    private readonly GraphicsDevice _device;
    private readonly MapPictureServices _services;
    private readonly MapFrame _frame;
    private readonly EffectShelf _effects;
    private readonly SmoothScreen _smoothScreen;
    private readonly MapMarks _marks;
    private readonly ViewMask _mask;
    private readonly OwnersView _owners;
    private readonly GroundView _ground;
    private readonly OverlayView _overlays;
    private readonly SolidsView _solids;
    private readonly PictureAtlas _atlas;
    private readonly ArrowView _arrows;
    private readonly HighlightView _highlights;
    private readonly FigureEffectsView _figureEffects;
    private readonly NamesView _names;
    private readonly Letters _letters;
    private readonly LabelsView _labels;
    private readonly GroundSignsView _groundSigns;
    private readonly MarkerView _markers;
    private readonly DestinationSignsView _destinationSigns;

    public MapPicture(GraphicsDevice device, WorldMap map, MapPictureData data, MapPictureServices services)
    {
        _device = device;
        _services = services;
        _frame = new MapFrame(services.camera, services.fade, services.performance);
        _effects = new EffectShelf(device, typeof(EffectShelf).Assembly, typeof(MapPicture).Assembly);
        var grid = new CellGrid(map.generalConfig.GetGround(), CellColumns, CellRows);
        Func<Vector2, float> heightAt = map.data.terrain.HeightAt;
        var borders = new BorderNet(data.shapes.borders, map.provincesConfig);
        _smoothScreen = new SmoothScreen(device, _effects);
        _mask = new ViewMask(device);
        _owners = new OwnersView(device, _effects, map, data.shapes, grid, borders, services);
        _ground = new GroundView(device, _effects, data, map.data.terrain, grid,
            (float)map.generalConfig.pixelsPerUnit / map.generalConfig.terrainScale, _owners.Texture, _mask);
        _overlays = new OverlayView(device, _effects, borders, data.coast, grid, heightAt);
        _marks = new MapMarks(_effects, map, services, _overlays);
        var names = ProvinceName.PlaceAll(map, data.names, services);
        var scenery =
            Array.FindAll(data.decals, decal => !decal.isNature || !names.Exists(name => GroundSignsView.WouldHide(name, decal.place)));
        _solids = new SolidsView(device, _effects, data.models, scenery, services.troops, services.models, services.sides,
            services.selectedProvince, heightAt);
        _atlas = MakeAtlas(device, data.signs);
        _arrows = new ArrowView(device, _effects, _atlas, services.arrows, heightAt);
        _highlights = new HighlightView(device, _effects, _atlas, services.highlights, heightAt);
        _figureEffects = new FigureEffectsView(device, _atlas, services.troops, services.models, heightAt);
        _names = new NamesView(device, _effects, data.signs, grid, heightAt, names, services.countryNames);
        _letters = new Letters(data.signs.narrowFont, LettersSize);
        _labels = new LabelsView(device, _atlas, _letters, services.icons, services.arrows, names);
        _groundSigns = new GroundSignsView(device, _effects, _atlas, services.icons, names, heightAt);
        _markers = new MarkerView(device, _atlas, _letters, services.troops, services.sides, services.selectedProvince);
        _destinationSigns = new DestinationSignsView(device, _atlas, services.arrows, services.targetIcon);
    }

    public void Prepare(GraphicsDevice device)
    {
        _frame.Begin(_services.stage.Time);
        _owners.Update();
        UpdateMask();
        _markers.Arrange(_frame);
        if (_frame.Look.isFlat)
        {
            _smoothScreen.Release();
            return;
        }
        _smoothScreen.Begin((int)_frame.ScreenSize.X, (int)_frame.ScreenSize.Y);
        DrawWorld();
    }

    public void Draw(GraphicsDevice device)
    {
        if (_frame.Look.isFlat)
            DrawWorld();
        else
            ShowLandscape();
        _markers.Draw();
        _arrows.DrawOverMarkers(_frame, _markers.Standing);
        _destinationSigns.Draw(_frame, _markers.Standing);
        _owners.PaintForNextFrame(device);
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable[] { _destinationSigns, _markers, _labels, _letters, _names, _figureEffects, _atlas, _solids,
            _marks, _overlays, _ground, _owners, _mask, _smoothScreen, _effects })
            part.Dispose();
    }

    /// <summary>Renders the view mask again when the camera has left it or something on it has changed.</summary>
    private void UpdateMask()
    {
        var hasChanged = _mask.Follow(_frame.Visible) | _marks.Update(_arrows.GetFingerprint(_frame.Time));
        if (!_frame.Look.isFlat)
            hasChanged |= _solids.Update(_mask.Area, _services.decalsVisibility.areDecalsVisible, _frame.Time);
        if (!hasChanged)
            return;
        _mask.BeginPaint();
        _marks.Paint(_owners, _mask.Area);
        if (!_frame.HasShadows)
            return;
        _solids.PaintShadows(_mask.Area);
        _arrows.PaintShadows(_mask.Area, _frame);
    }

    private void ShowLandscape()
    {
        _smoothScreen.Show();
        _figureEffects.Draw(_frame);
    }

    private void DrawWorld()
    {
        _device.Clear(ClearOptions.Target | ClearOptions.DepthBuffer, Margin, 1, 0);
        _ground.DrawWater(_frame, _mask);
        if (_services.water.layers.HasFlag(MapLayers.SeaRoutes))
            _overlays.DrawRoutes(_frame);
        _ground.DrawLand(_frame, _mask, _services.colors.useSolidOrdinaryColorForProvinces);
        Driver.StartDrawing();
        _owners.DrawBorders(_frame);
        _overlays.Draw(_frame, _services.terrain.layers);
        _highlights.Draw(_frame, _services.terrain.layers);
        _names.Draw(_frame);
        if (!_frame.Look.isFlat)
        {
            _groundSigns.Draw(_frame);
            _solids.Draw(_frame, _mask);
        }
        _labels.Draw(_frame, _markers.Standing);
        _arrows.Draw(_frame, _markers.Standing);
    }

    private static PictureAtlas MakeAtlas(GraphicsDevice device, MapSigns signs)
    {
        var atlas = new PictureAtlas(device, AtlasSize);
        foreach (var (name, picture) in signs.pictures)
            atlas.Add(name, picture);
        atlas.Add("badge", Badge.Paint());
        return atlas;
    }
}
