using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Follows what is marked on the map: selections, targets, ranges, fortifications and sea routes.</summary>
public sealed class MapMarks : IDisposable
{
    /// <summary>Channels of the view mask: green is enemy cover, blue lightens a province, alpha marks it.</summary>
    private static readonly Vector4 Lightened = new(0, 0, 1, 0), Pointed = Lightened / 2, Marked = new(0, 0, 0, 1);
    private static readonly Vector4 InRange = new(0, 0, 0, 0.5f), Covered = new(0, 1, 0, 0);

    private readonly Effect _mark;
    private readonly WorldMap _map;
    private readonly MapPictureServices _services;
    private readonly OverlayView _overlays;
    private List<int> _targets = [], _hatched = [];
    private VertexPositionColor[] _ranges = [], _cover = [];
    private bool _haveColoursChanged = true, _haveLinesChanged = true, _haveRangesChanged = true;
    private int _selected = -1, _pointed = -1, _arrowsFingerprint;

    public MapMarks(EffectShelf effects, WorldMap map, MapPictureServices services, OverlayView overlays)
    {
        _mark = effects.Make("paint", "mark");
        _map = map;
        _services = services;
        _overlays = overlays;
        services.provinceColors.OnMapViewChanged += ChangeColours;
        services.ranges.OnMapViewChanged += ChangeRanges;
        services.ports.OnMapViewChanged += ChangeRoutes;
        services.fortifications.OnChanged += ChangeLines;
        services.shadowedProvinces.OnChanged += ChangeLines;
    }

    /// <summary>Rebuilds the line meshes that have changed; returns whether the view mask is dirty.</summary>
    public bool Update(int arrowsFingerprint)
    {
        var looks = (_services.selectedProvince.id, _services.pointedProvince.id, arrowsFingerprint);
        var isMaskOld = _haveRangesChanged || looks != (_selected, _pointed, _arrowsFingerprint);
        if (_selected != _services.selectedProvince.id)
            _overlays.ShowSelection(_services.selectedProvince.id);
        _haveColoursChanged |= _selected != _services.selectedProvince.id;
        (_selected, _pointed, _arrowsFingerprint) = looks;
        if (_haveColoursChanged)
            isMaskOld |= UpdateTargets();
        if (_haveRangesChanged)
            ShowRanges();
        if (_haveLinesChanged)
            ShowLines();
        _haveColoursChanged = false;
        _haveRangesChanged = false;
        _haveLinesChanged = false;
        return isMaskOld;
    }

    /// <summary>The view mask must be the bound render target.</summary>
    public void Paint(OwnersView owners, GroundRect area)
    {
        _mark.Set("ViewProjection", area.Projection);
        Paint(_ranges, InRange);
        Paint(_cover, Covered);
        foreach (var province in _hatched)
            Paint(owners, province, Marked);
        Paint(owners, _pointed, Pointed);
        Paint(owners, _selected, Lightened);
    }

    public void Dispose()
    {
        _services.provinceColors.OnMapViewChanged -= ChangeColours;
        _services.ranges.OnMapViewChanged -= ChangeRanges;
        _services.ports.OnMapViewChanged -= ChangeRoutes;
        _services.fortifications.OnChanged -= ChangeLines;
        _services.shadowedProvinces.OnChanged -= ChangeLines;
    }

    private void Paint(VertexPositionColor[] triangles, Vector4 mark)
    {
        if (triangles.Length == 0)
            return;
        _mark.Set("Mark", mark).Apply();
        _mark.GraphicsDevice.DrawUserPrimitives(PrimitiveType.TriangleList, triangles, 0, triangles.Length / 3);
    }

    private void Paint(OwnersView owners, int province, Vector4 mark)
    {
        if (province < 0)
            return;
        _mark.Set("Mark", mark).Apply();
        owners.DrawProvince(province);
    }

    /// <summary>
    /// Whatever colour lies over a province, the map marks it in brass: its own colours belong to the countries. Tells whether the
    /// marks have changed.
    /// </summary>
    private bool UpdateTargets()
    {
        var targets = new List<int>();
        for (var i = 0; i < _map.provincesConfig.provincesTotal; i++)
            if (_map.provincesConfig.GetProvinceDataAt(i).provinceId is var province && province != _selected
                && _services.provinceColors.GetOverlayColor(province).A > 0)
                targets.Add(province);
        var hatched = targets.FindAll(province =>
            _services.provinceColors.GetOverlayColor(province) != IProvincesColorScheme.FullProvinceColor);
        if (targets.SequenceEqual(_targets) && hatched.SequenceEqual(_hatched))
            return false;
        (_targets, _hatched) = (targets, hatched);
        _overlays.ShowTargets([.. targets.Except(_services.shadowedProvinces.shadowedProvinces)]); // those have an outline already
        return true;
    }

    private void ShowRanges()
    {
        var circles = _services.ranges.circles;
        _overlays.ShowRanges(circles);
        _ranges = [.. circles.Where(circle => !circle.isWarning).SelectMany(Triangulate)];
        _cover = [.. circles.Where(circle => circle.isWarning).SelectMany(Triangulate)];
    }

    private static IEnumerable<VertexPositionColor> Triangulate(RangeCircle circle)
    {
        var outline = OverlayView.Outline(circle);
        return outline.Zip(outline.Skip(1))
            .SelectMany(edge => new[] { circle.center, edge.First, edge.Second })
            .Select(corner => new VertexPositionColor(new Vector3(corner.X, 0, corner.Y), default));
    }

    private void ShowLines()
    {
        _overlays.ShowFortifications(_services.fortifications.visibleBoundaries);
        _overlays.ShowShadowed(_services.shadowedProvinces.shadowedProvinces);
        _overlays.ShowRoutes(_services.ports.routes);
    }

    private void ChangeColours(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveColoursChanged = true;

    private void ChangeRanges(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveRangesChanged = true;

    private void ChangeRoutes(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveLinesChanged = true;

    private void ChangeLines() => _haveLinesChanged = true;
}
