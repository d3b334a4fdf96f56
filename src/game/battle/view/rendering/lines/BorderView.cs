/*
 * Draws the map's lines as ribbons, grouped in meshes by grid cell so that those out of view can
 * be skipped. Rivers, province and sea borders and the map's frame are built once in the
 * constructor. ShowOwners sorts the land borders into country lines, hostile halos and fronts, and
 * replaces those three meshes together. Draw puts them on the screen from the faintest to the
 * boldest, while PaintGlow writes country lines and fronts into the alpha of the owners' target.
 * Until ShowOwners has run, both leave these three out.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Rivers, borders of provinces and countries, and the front. What follows the owners is built anew when they change.</summary>
public sealed class BorderView : IDisposable
{
    /// <summary>Style pixels, and world units in the owners' render target.</summary>
    private const float FrontReach = 16, HaloReach = 13, GlowReach = 0.2f;

    /// <summary>A piece of line belongs to the cell of its middle, and may reach so far into the next one.</summary>
    private const float PieceReach = 0.5f;

    private const int EdgePieces = 128;

    private static readonly LinePen River = new(LinePen.Colour(0x5d87a0, opacity: 0.9f), Width: 1.9f);
    private static readonly LinePen SeaBorder = new(LinePen.Colour(0x5f7f86, opacity: 0.7f), Width: 1, Dash: 8);
    private static readonly LinePen CountryBorder = new(LinePen.Colour(0x2e261c), Width: 2.6f);
    private static readonly LinePen Frame = new(LinePen.Colour(0x2e261c), Width: 5, Lift: LinePen.OverLines);
    private static readonly Vector4 HostileHalo = LinePen.Colour(0xb5301f, opacity: 0.55f);

    /// <summary>
    /// Colour channels are masked off, so the owners' colours survive. The maximum keeps
    /// overlapping ribbons from adding up to a bright spot where borders meet.
    /// </summary>
    private static readonly BlendState HighestAlpha = new()
    {
        ColorWriteChannels = ColorWriteChannels.Alpha,
        AlphaSourceBlend = Blend.One,
        AlphaDestinationBlend = Blend.One,
        AlphaBlendFunction = BlendFunction.Max,
    };

    private readonly GraphicsDevice _device;
    private readonly BorderNet _borders;
    private readonly CellGrid _grid;
    private readonly Func<Vector2, float> _heightAt;
    private readonly Effect _line, _front, _glow, _halo;
    private readonly CellMesh<VertexPositionNormalTexture> _provinces, _seas, _rivers, _frame;
    /// <summary>
    /// Null until the first ShowOwners and set together from then on, so a test of the countries
    /// answers for the other two.
    /// </summary>
    private CellMesh<VertexPositionNormalTexture>? _countries, _hostile, _fronts;

    public BorderView(
        GraphicsDevice device, EffectShelf effects, BorderNet borders, Vector2[][] rivers, CellGrid grid, Func<Vector2, float> heightAt)
    {
        _device = device;
        _borders = borders;
        _grid = grid;
        _heightAt = heightAt;
        _line = effects.Make("ribbon", "line");
        _front = effects.Make("ribbon", "front");
        _glow = effects.Make("ribbon", "glow");
        _halo = effects.Make("ribbon", "halo");
        var all = Enumerable.Range(0, borders.Count).ToArray();
        _provinces = Build(all.Where(borders.IsBetweenLand).Select(borders.GetLine));
        _seas = Build(all.Where(borders.IsBetweenSeas).Select(borders.GetLine));
        _rivers = Build(rivers);
        _frame = Build(TraceEdges(grid.Ground));
    }

    /// <summary>Builds the lines between countries anew; the user's side lies to the right of a front.</summary>
    public void ShowOwners(MapFront front, Func<int, int, bool> areAtWar)
    {
        var countries = new List<Vector2[]>();
        var hostile = new List<Vector2[]>();
        var fronts = new List<Vector2[]>();
        for (var i = 0; i < _borders.Count; i++)
        {
            // Borders with the sea or the map's edge never divide countries here.
            if (!_borders.IsBetweenLand(i))
                continue;
            var (right, left) = _borders.GetSides(i);
            // The side is asked for from both provinces, since the user may hold either one.
            var rightSide = front.GetSide(right, left);
            var leftSide = front.GetSide(left, right);
            if (rightSide == FrontSide.None)
                continue;
            var isUsers = rightSide == FrontSide.User || leftSide == FrontSide.User;
            // A side of kind Border is never at war, whatever the relations say, and so can become
            // neither front nor halo.
            var isWar = rightSide != FrontSide.Border && areAtWar(right, left);
            // Front ribbons are lopsided, so the line is turned to keep the user's side on its
            // right.
            if (isUsers && isWar)
                fronts.Add(rightSide == FrontSide.User ? _borders.GetLine(i) : _borders.GetReversedLine(i));
            else
                countries.Add(right < left ? _borders.GetLine(i) : _borders.GetReversedLine(i));
            // True if exactly one of the two holds: a war between others, or a line of the user's
            // without war. The user's own wars are drawn as fronts instead, and a line with
            // neither gets no halo.
            if (isUsers != isWar && rightSide != FrontSide.Border)
                hostile.Add(_borders.GetLine(i));
        }
        Replace(ref _countries, Build(countries));
        Replace(ref _hostile, Build(hostile.Select(Curves.Relax)));
        // Pieces are joined before they are relaxed, so that a front is smoothed as a whole and
        // not separately between each pair of provinces.
        Replace(ref _fronts, Build(Curves.Join(fronts).Select(Curves.Relax), asRoofs: true));
    }

    /// <summary>Writes the border glow into the alpha of the owners' render target, which must be bound.</summary>
    public void PaintGlow(GroundRect area)
    {
        if (_countries == null)
            return;
        // Only the blend state is set, as the scissor rectangle that OwnersTarget.Paint has put in
        // place should go on limiting the drawing.
        _device.BlendState = HighestAlpha;
        _glow.Set("ViewProjection", _grid.Ground.Projection).Set("Ribbon", new Vector3(GlowReach, 1, 0));
        // The area only selects cells; the projection covers the whole ground. It is widened by
        // 0.2 + 0.5 = 0.7 world units, so that a line outside whose glow reaches in is drawn as
        // well.
        _countries.Draw(_glow, area.Grow(GlowReach + PieceReach));
        _fronts!.Draw(_glow, area.Grow(GlowReach + PieceReach));
    }

    public void Draw(MapFrame frame, MapLayers landLayers, MapLayers waterLayers)
    {
        var look = frame.Look;
        var near = 1 - frame.Look.political;
        // Lines are tested against the terrain's depth but don't write their own, so they can lie
        // on each other.
        _device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        // Rivers fade as the political look comes in and are skipped once they would be invisible.
        if (near > 0)
            (River with { Ink = River.Ink * near }).Draw(_rivers, _line, frame);
        if (waterLayers.HasFlag(MapLayers.ProvinceBorders))
            SeaBorder.Draw(_seas, _line, frame);
        if (landLayers.HasFlag(MapLayers.ProvinceBorders))
            ProvincePen(look).Draw(_provinces, _line, frame);
        Frame.Draw(_frame, _line, frame);
        if (_countries == null)
            return;
        // The halo lies beneath the country lines, and the front comes last, over both.
        DrawHalo(frame);
        CountryBorder.Draw(_countries, _line, frame);
        DrawFront(frame);
    }

    public void Dispose()
    {
        foreach (var mesh in new[] { _provinces, _seas, _rivers, _frame, _countries, _hostile, _fronts })
            mesh?.Dispose();
    }

    /// <summary>The map's four edges, in pieces short enough to be culled by cell.</summary>
    private static IEnumerable<Vector2[]> TraceEdges(GroundRect map)
    {
        // Clockwise from the north-west, so that each corner's successor is the other end of its
        // edge.
        Vector2[] corners = [new(map.West, map.North), new(map.East, map.North), new(map.East, map.South), new(map.West, map.South)];
        // 128 pieces need 129 points, with both corners included; the remainder leads the last
        // edge back to the first corner.
        return corners.Select((from, i) => Enumerable.Range(0, EdgePieces + 1)
            .Select(piece => Vector2.Lerp(from, corners[(i + 1) % corners.Length], (float)piece / EdgePieces)).ToArray());
    }

    /// <summary>
    /// At political 0 the pen is 1.3 wide on flat ground and 2 in full relief; at political 1 it is
    /// 0.9 either way, and fainter.
    /// </summary>
    private static LinePen ProvincePen(in MapLook look) =>
        new(LinePen.Colour(0x4d4030, float.Lerp(0.62f, 0.34f, look.political)),
            float.Lerp(1.3f + 0.7f * look.relief, 0.9f, look.political));

    private void DrawHalo(MapFrame frame)
    {
        // Fades with the political look, but to no less than 0.4 of its strength.
        _halo.Set("ViewProjection", frame.ViewProjection).Set("Ink", HostileHalo * (1 - 0.6f * frame.Look.political))
            .Set("Ribbon", new Vector3(HaloReach * frame.StyleScale / frame.Focal, frame.Look.relief, LinePen.OverTerrain));
        _hostile!.Draw(_halo, frame.Visible);
    }

    private void DrawFront(MapFrame frame)
    {
        // Unlike the flat lines, the front writes depth, so that the nearer parts of its roofs
        // hide the farther ones. The read-only state is restored at the end.
        _device.Use(BlendState.AlphaBlend, DepthStencilState.Default);
        // At political 0 the front grows from 1 to 1.5 with the relief; at political 1 it is 0.62
        // whatever the relief.
        var scale = frame.StyleScale * float.Lerp(1 + 0.5f * frame.Look.relief, 0.62f, frame.Look.political);
        var tooth = frame.ToSteadyLength(15 * scale);
        _front.Set("ViewProjection", frame.ViewProjection).Set("Size", new Vector3(FrontReach, scale, tooth))
            .Set("Ribbon", new Vector3(FrontReach * scale / frame.Focal, frame.Look.relief, LinePen.OverTerrain));
        _fronts!.Draw(_front, frame.Visible);
        _device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
    }

    /// <summary>
    /// Makes a new mesh that the caller owns. A roof is used for fronts, a flat ribbon for
    /// everything else.
    /// </summary>
    private CellMesh<VertexPositionNormalTexture> Build(IEnumerable<Vector2[]> lines, bool asRoofs = false)
    {
        var ribbons = new RibbonBuilder(_grid, _heightAt);
        foreach (var line in lines)
            if (asRoofs)
                ribbons.AddRoof(line);
            else
                ribbons.Add(line);
        return ribbons.Build(_device);
    }

    /// <summary>
    /// The new mesh is finished before this is called, so if building it throws, the old one is
    /// still in place and usable.
    /// </summary>
    private static void Replace(ref CellMesh<VertexPositionNormalTexture>? mesh, CellMesh<VertexPositionNormalTexture> by)
    {
        mesh?.Dispose();
        mesh = by;
    }
}
