using System.Numerics;
using Clipper2Lib;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Lines that come and go: selected, marked and shadowed provinces, fortifications, sea routes and ranges.</summary>
public sealed class OverlayView(
    GraphicsDevice device, EffectShelf effects, BorderNet borders, MapCoast coast, CellGrid grid, Func<Vector2, float> heightAt)
        : IDisposable
{
    private const int CircleCorners = 96;

    private static readonly LinePen Selection = new(LinePen.Colour(0xf2cf78), Width: 5, EdgeWidth: 1.5f, Lift: LinePen.OverLines);
    private static readonly LinePen Shining = Selection with { Width = 7 };
    private static readonly LinePen Target = new(LinePen.Colour(0xf2cf78, opacity: 0.95f), Width: 3, EdgeWidth: 1.5f, Dash: 12,
        Lift: LinePen.OverLines);
    private static readonly LinePen Shadowed = new(LinePen.Colour(0xefd28f), Width: 4, EdgeWidth: 1, Dash: 9, Lift: LinePen.OverLines);
    private static readonly LinePen Fortification = new(LinePen.Colour(0xa39b88), Width: 14, EdgeWidth: 1, Dash: 9);
    private static readonly LinePen OpenRoute = new(LinePen.Colour(0x3f5f70, opacity: 0.85f), Width: 1.8f, Dash: 6);
    private static readonly LinePen ClosedRoute = new(LinePen.Colour(0xa93a2c, opacity: 0.85f), Width: 1.8f, Dash: 6);
    private static readonly LinePen Range = new(LinePen.Colour(0xc8a35a), Width: 2, EdgeWidth: 1, Lift: LinePen.OverLines);
    private static readonly LinePen Danger = Range with { Ink = LinePen.Colour(0xb5301f) };

    private readonly Effect _line = effects.Make("ribbon", "line"), _rampart = effects.Make("ribbon", "rampart");
    private readonly Dictionary<LinePen, CellMesh<VertexPositionNormalTexture>> _meshes = [];

    /// <summary>How bright the shining provinces' outlines are, from 0 to 1.</summary>
    public float Shine { get; set; }

    public void ShowSelection(int province) => Show(Selection, province < 0 ? [] : borders.GetOutline([province]));

    public void ShowShining(IReadOnlyCollection<int> provinces) => Show(Shining, borders.GetOutline(provinces));

    public void ShowTargets(IReadOnlyCollection<int> provinces) => Show(Target, borders.GetOutline(provinces));

    public void ShowShadowed(IReadOnlyCollection<int> provinces) => Show(Shadowed, borders.GetOutline(provinces));

    public void ShowFortifications(IEnumerable<(int SmallerId, int LargerId)> boundaries) =>
        Show(Fortification, Curves.Join([.. boundaries.SelectMany(pair => borders.GetRampart(pair.SmallerId, pair.LargerId))]));

    public void ShowRoutes(IReadOnlyList<SeaRouteLine> routes)
    {
        Show(OpenRoute, routes.Where(route => route.isOpenToUser).Select(Bend));
        Show(ClosedRoute, routes.Where(route => !route.isOpenToUser).Select(Bend));
    }

    /// <summary>Warnings overlap by the dozen, so only the edge of them all is shown.</summary>
    public void ShowRanges(IReadOnlyList<RangeCircle> circles)
    {
        var byKind = circles.ToLookup(circle => circle.isWarning, Outline);
        Show(Range, byKind[false]);
        Show(Danger, Join(byKind[true]));
    }

    public static Vector2[] Outline(RangeCircle circle) => Curves.Circle(circle.center, circle.radius, CircleCorners);

    /// <summary>To be drawn before the land, which covers what a route cannot avoid.</summary>
    public void DrawRoutes(MapFrame frame)
    {
        device.Use(BlendState.AlphaBlend, DepthStencilState.None);
        Draw(OpenRoute, frame);
        Draw(ClosedRoute, frame);
    }

    public void Draw(MapFrame frame, MapLayers landLayers)
    {
        device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        if (landLayers.HasFlag(MapLayers.Fortification))
            Draw(Fortification, frame, _rampart);
        if (landLayers.HasFlag(MapLayers.TerrainEffects))
        {
            Draw(Range, frame);
            Draw(Danger, frame);
        }
        Draw(Target, frame);
        Draw(Shadowed, frame);
        Draw(Selection, frame);
        if (Shine > 0 && _meshes.TryGetValue(Shining, out var shining))
            (Shining with { Ink = Shining.Ink * Shine }).Draw(shining, _line, frame);
    }

    public void Dispose()
    {
        foreach (var mesh in _meshes.Values)
            mesh.Dispose();
    }

    private Vector2[] Bend(SeaRouteLine route) => SeaRouteCurve.Find(route, IsLand);

    private bool IsLand(Vector2 place) =>
        coast.GetDistanceAt(new Vector2(place.X - grid.Ground.West, grid.Ground.North - place.Y) / grid.Ground.Width) > 0;

    private void Draw(LinePen pen, MapFrame frame, Effect? shader = null)
    {
        if (_meshes.TryGetValue(pen, out var lines))
            pen.Draw(lines, shader ?? _line, frame);
    }

    private void Show(LinePen pen, IEnumerable<Vector2[]> lines)
    {
        var ribbons = new RibbonBuilder(grid, heightAt);
        foreach (var line in lines)
            ribbons.Add(line);
        _meshes.GetValueOrDefault(pen)?.Dispose();
        _meshes[pen] = ribbons.Build(device);
    }

    private static IEnumerable<Vector2[]> Join(IEnumerable<Vector2[]> circles)
    {
        var areas = new PathsD(circles.Select(circle => new PathD(circle.Select(corner => new PointD(corner.X, corner.Y)))));
        return Clipper.Union(areas, FillRule.NonZero)
            .Select(area => area.Append(area[0]).Select(corner => new Vector2((float)corner.x, (float)corner.y)).ToArray());
    }
}
