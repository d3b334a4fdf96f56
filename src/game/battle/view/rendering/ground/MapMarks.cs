/*
 * Keeps the overlays and the view mask in step with what is marked. Events from the services only
 * raise flags; the work waits for Update, which compares the selection with the last one, rebuilds
 * what the flags name and reports whether the mask needs painting. Paint then draws the marks into
 * the bound mask, from the triangles and province lists that Update left behind. Update therefore
 * comes before Paint in a frame, and Dispose must run to detach the handlers.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Follows what is marked on the map: selections, targets, ranges, fortifications and sea routes.</summary>
public sealed class MapMarks : IDisposable
{
    /// <summary>Channels of the view mask: green is enemy cover, blue lightens a province, alpha marks it.</summary>
    private static readonly Vector4 Lightened = new(0, 0, 1, 0), Pointed = Lightened / 2, Marked = new(0, 0, 0, 1);
    private static readonly Vector4 InRange = new(0, 0, 0, 0.5f), Covered = new(0, 1, 0, 0);

    /// <summary>
    /// One effect paints every mark; its Mark parameter says which channels are written and how
    /// strongly.
    /// </summary>
    private readonly Effect _mark;
    private readonly WorldMap _map;
    private readonly MapPictureServices _services;
    private readonly OverlayView _overlays;
    private MarkedProvinces _provinces = MarkedProvinces.None;
    /// <summary>
    /// Triangle lists in world units on the ground, three vertices to a triangle; empty until the
    /// first Update.
    /// </summary>
    private VertexPositionColor[] _ranges = [], _cover = [];
    /// <summary>
    /// These start as true, so that the first Update builds everything without waiting for an
    /// event.
    /// </summary>
    private bool _haveMarksChanged = true, _haveLinesChanged = true, _haveRangesChanged = true;
    /// <summary>
    /// -1 stands for no province; Paint skips negative numbers.
    /// </summary>
    private int _selected = -1, _pointed = -1, _arrowsFingerprint;

    public MapMarks(EffectShelf effects, WorldMap map, MapPictureServices services, OverlayView overlays)
    {
        _mark = effects.Make("paint", "mark");
        _map = map;
        _services = services;
        _overlays = overlays;
        services.marks.OnChanged += ChangeMarks;
        services.ranges.OnMapViewChanged += ChangeRanges;
        services.ports.OnMapViewChanged += ChangeRoutes;
        services.fortifications.OnChanged += ChangeLines;
        services.shadowedProvinces.OnChanged += ChangeLines;
    }

    /// <summary>Rebuilds the line meshes that have changed; returns whether the view mask is dirty.</summary>
    public bool Update(int arrowsFingerprint)
    {
        // The three values that make the mask old when any of them differs from the last update.
        // The fingerprint is only compared, so any number that changes with the arrows will do.
        var looks = (_services.selectedProvince.id, _services.pointedProvince.id, arrowsFingerprint);
        var isMaskOld = _haveRangesChanged || looks != (_selected, _pointed, _arrowsFingerprint);
        // Has to come before the fields are overwritten below, as the old selection is still
        // needed for the comparison.
        if (_selected != _services.selectedProvince.id)
            _overlays.ShowSelection(_services.selectedProvince.id);
        // The selected province is left out of the marked ones, so a new selection changes those
        // lists even if no mark did.
        _haveMarksChanged |= _selected != _services.selectedProvince.id;
        (_selected, _pointed, _arrowsFingerprint) = looks;
        // Runs after the assignment above because UpdateProvinces reads the new selection.
        if (_haveMarksChanged)
            isMaskOld |= UpdateProvinces();
        if (_haveRangesChanged)
            ShowRanges();
        if (_haveLinesChanged)
            ShowLines();
        // The flags are cleared only after the rebuilds, which all read the services' present
        // state.
        _haveMarksChanged = false;
        _haveRangesChanged = false;
        _haveLinesChanged = false;
        return isMaskOld;
    }

    /// <summary>The view mask must be the bound render target.</summary>
    public void Paint(OwnersView owners, GroundRect area)
    {
        // The order of the marks below doesn't matter, since the mask blends by maximum. A
        // province that is both pointed at and selected gets max(0.5, 1) = 1 in blue, and an open
        // destination within range gets max(0.5, 1) = 1 in alpha.
        _mark.Set("ViewProjection", area.Projection);
        Paint(_ranges, InRange);
        Paint(_cover, Covered);
        foreach (var province in _provinces.Open)
            Paint(owners, province, Marked);
        foreach (var province in _provinces.Shining)
            Paint(owners, province, Lightened * _provinces.Shine);
        Paint(owners, _pointed, Pointed);
        Paint(owners, _selected, Lightened);
    }

    public void Dispose()
    {
        // The services hold references to these handlers, and through them to this object, until
        // they are removed.
        _services.marks.OnChanged -= ChangeMarks;
        _services.ranges.OnMapViewChanged -= ChangeRanges;
        _services.ports.OnMapViewChanged -= ChangeRoutes;
        _services.fortifications.OnChanged -= ChangeLines;
        _services.shadowedProvinces.OnChanged -= ChangeLines;
    }

    private void Paint(VertexPositionColor[] triangles, Vector4 mark)
    {
        // MonoGame refuses a draw call without primitives, so an empty list must not get that far.
        if (triangles.Length == 0)
            return;
        _mark.Set("Mark", mark).Apply();
        _mark.GraphicsDevice.DrawUserPrimitives(PrimitiveType.TriangleList, triangles, 0, triangles.Length / 3);
    }

    private void Paint(OwnersView owners, int province, Vector4 mark)
    {
        if (province < 0)
            return;
        // Apply has to follow Set, as DrawProvince binds only the vertices and draws with whatever
        // is applied.
        _mark.Set("Mark", mark).Apply();
        owners.DrawProvince(province);
    }

    /// <summary>Tells whether the marks have changed.</summary>
    private bool UpdateProvinces()
    {
        // The old record is kept so that only overlays whose provinces differ are rebuilt. The
        // comparisons go by order, which is steady because Find lists provinces in the order of
        // the configuration.
        var before = _provinces;
        _provinces = MarkedProvinces.Find(_map.provincesConfig, _services.marks, _selected);
        if (!_provinces.Destinations.SequenceEqual(before.Destinations))
            ShowDestinations();
        if (!_provinces.Shining.SequenceEqual(before.Shining))
            _overlays.ShowShining(_provinces.Shining);
        // Brightness is handed over every time, apart from the outlines, so that a pulsing shine
        // does not rebuild them.
        _overlays.Shine = _provinces.Shine;
        return _provinces.Shine != before.Shine || !_provinces.Open.SequenceEqual(before.Open);
    }

    /// <summary>Those that the player must choose from have an outline already.</summary>
    private void ShowDestinations() =>
        _overlays.ShowTargets([.. _provinces.Destinations.Except(_services.shadowedProvinces.shadowedProvinces)]);

    private void ShowRanges()
    {
        var circles = _services.ranges.circles;
        _overlays.ShowRanges(circles);
        // Warning circles become enemy cover in green; the others become ranges in half alpha.
        _ranges = [.. circles.Where(circle => !circle.isWarning).SelectMany(Triangulate)];
        _cover = [.. circles.Where(circle => circle.isWarning).SelectMany(Triangulate)];
    }

    /// <summary>
    /// Makes a fan around the centre: each point of the outline is paired with the next, so 5
    /// points give 4 edges, 4 triangles and 12 vertices. The vertex colour is left at its default
    /// because the mark comes from the effect.
    /// </summary>
    private static IEnumerable<VertexPositionColor> Triangulate(RangeCircle circle)
    {
        var outline = OverlayView.Outline(circle);
        return outline.Zip(outline.Skip(1))
            .SelectMany(edge => new[] { circle.center, edge.First, edge.Second })
            .Select(corner => new VertexPositionColor(new Vector3(corner.X, 0, corner.Y), default));
    }

    /// <summary>
    /// Fortifications, shadowed provinces and routes share one flag, so a change to any of them
    /// shows all three again.
    /// </summary>
    private void ShowLines()
    {
        _overlays.ShowFortifications(_services.fortifications.visibleBoundaries);
        _overlays.ShowShadowed(_services.shadowedProvinces.shadowedProvinces);
        _overlays.ShowRoutes(_services.ports.routes);
    }

    private void ChangeMarks() => _haveMarksChanged = true;

    private void ChangeRanges(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveRangesChanged = true;

    private void ChangeRoutes(IReadOnlyEntitiesCollection<ChangedMapRect> rects) => _haveLinesChanged = true;

    private void ChangeLines() => _haveLinesChanged = true;
}
