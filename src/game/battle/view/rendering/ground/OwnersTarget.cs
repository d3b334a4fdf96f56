/*
 * Keeps a picture of who owns the land, repainted a rectangle at a time. The constructor lays the
 * triangles of all provinces into one vertex buffer and remembers each province's stretch of it.
 * SetColour rewrites the colour in one stretch but draws nothing; Paint later renders the
 * stretches that touch a dirty rectangle and returns the ground it covered, so that the border
 * glow can be added there. Draw reuses the same buffer to paint single provinces into another
 * target.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector3 = System.Numerics.Vector3;

namespace MapRoom.BattleView;

/// <summary>
/// A render target with all land provinces in their owners' colours; alpha holds the glow along country borders. Only the dirty
/// rectangle is rendered again.
/// </summary>
public sealed class OwnersTarget : IDisposable
{
    private const int Width = 2048;

    /// <summary>
    /// The scissor confines drawing to the dirty rectangle. Culling is off, so the winding of the
    /// province meshes doesn't matter.
    /// </summary>
    private static readonly RasterizerState Scissor = new() { ScissorTestEnable = true, CullMode = CullMode.None };

    private readonly GraphicsDevice _device;
    private readonly GroundRect _ground;
    private readonly Effect _effect;
    private readonly VertexBuffer _buffer;
    /// <summary>
    /// A copy of the buffer's contents. The buffer is write-only, and SetColour needs the positions
    /// again as it uploads whole vertices.
    /// </summary>
    private readonly VertexPositionColor[] _vertices;
    private readonly Dictionary<int, Range> _ranges = [];

    /// <summary>
    /// Vertices from Start to Fill are the skirt, those from Fill to End the province itself.
    /// Bounds are the texels of both on land, and empty for the sea, which keeps it out of Paint.
    /// </summary>
    private readonly record struct Range(int Start, int Fill, int End, Rectangle Bounds);

    public OwnersTarget(
        GraphicsDevice device, EffectShelf effects, GroundRect ground, IProvincesPropertiesConfig provinces, MapShapes shapes)
    {
        _device = device;
        _ground = ground;
        _effect = effects.Make("paint", "paint").Set("ViewProjection", ground.Projection);
        // Keeps texels square: ground half as deep as it is wide gets 1024 rows.
        var height = (int)(Width * ground.Depth / ground.Width);
        // Without PreserveContents MonoGame clears a render target each time it is bound.
        Texture = new RenderTarget2D(device, Width, height, mipMap: false, SurfaceFormat.Color, DepthFormat.None, 0,
            RenderTargetUsage.PreserveContents);
        List<VertexPositionColor> vertices = [];
        // The texture must exist by now, as FindBounds reads its size. A province without data
        // fails the pattern and is treated like sea.
        foreach (var shape in shapes.provinces)
            _ranges[shape.provinceId] =
                Add(shape, provinces.GetProvinceDataBy(shape.provinceId) is { provinceOcean: false }, vertices, ground);
        _vertices = [.. vertices];
        _buffer = new VertexBuffer(device, VertexPositionColor.VertexDeclaration, _vertices.Length, BufferUsage.WriteOnly);
        _buffer.SetData(_vertices);
        // Cleared once here; later paints replace only their rectangle and rely on the rest being
        // kept.
        device.SetRenderTarget(Texture);
        device.Clear(Color.Transparent);
    }

    public RenderTarget2D Texture { get; }

    public void SetColour(int province, Rgba colour)
    {
        // Throws for a province that has no shape.
        var (start, _, end, _) = _ranges[province];
        // Alpha is zero because it belongs to the glow: painting a province wipes the old glow,
        // and BorderView writes the new one afterwards.
        var paint = new Color(colour.R, colour.G, colour.B, 0);
        // A province has one colour throughout, so its first vertex speaks for the rest and an
        // unchanged colour costs no upload.
        if (start == end || _vertices[start].Color == paint)
            return;
        for (var i = start; i < end; i++)
            _vertices[i].Color = paint;
        var stride = VertexPositionColor.VertexDeclaration.VertexStride;
        // The offset into the buffer is in bytes, the one into the array in vertices.
        _buffer.SetData(start * stride, _vertices, start, end - start, stride);
    }

    /// <summary>Renders a rectangle of map pixels, widened to whole texels, and returns its ground. The target stays bound.</summary>
    public GroundRect Paint(MapRect pixels, int mapWidth)
    {
        var area = FindTexels(pixels, (float)Texture.Width / mapWidth);
        _device.SetRenderTarget(Texture);
        _device.ScissorRectangle = area; // after SetRenderTarget, which resets it
        _device.Use(BlendState.Opaque, DepthStencilState.None, Scissor);
        _device.SetVertexBuffer(_buffer);
        _effect.Apply();
        // All skirts go first and all fills second. In a single pass, the skirt of a later
        // province would cover the edge of its neighbour's fill.
        foreach (var range in _ranges.Values)
            if (range.Bounds.Intersects(area))
                Draw(range.Start, range.Fill);
        foreach (var range in _ranges.Values)
            if (range.Bounds.Intersects(area))
                Draw(range.Fill, range.End);
        // Texel rows count from the north downwards, so the bottom row gives the southern edge and
        // the top row the northern one.
        var texel = _ground.Width / Texture.Width;
        return new GroundRect(_ground.West + area.Left * texel, _ground.North - area.Bottom * texel, _ground.West + area.Right * texel,
            _ground.North - area.Top * texel);
    }

    /// <summary>Draws one province alone, for marks; the effect is applied by the caller.</summary>
    public void Draw(int province)
    {
        _device.SetVertexBuffer(_buffer);
        // Leaves out the skirt, so that a mark ends at the province's own edge. It works for the
        // sea too, which has a fill but no skirt.
        Draw(_ranges[province].Fill, _ranges[province].End);
    }

    public void Dispose()
    {
        _buffer.Dispose();
        Texture.Dispose();
    }

    /// <summary>Skirts reach a little beyond their provinces.</summary>
    private Rectangle FindTexels(MapRect pixels, float scale)
    {
        const int Skirt = 5;
        // Casting cuts off the fraction, hence the extra 1 on the far sides. Pixels 100 to 150 at
        // a scale of 0.5 become texels 50 to 75, and with the skirt 45 to 81; the intersection
        // then trims what lies off the texture.
        var left = (int)(pixels.x * scale) - Skirt;
        var top = (int)(pixels.y * scale) - Skirt;
        var right = (int)((pixels.x + pixels.width) * scale) + Skirt + 1;
        var bottom = (int)((pixels.y + pixels.height) * scale) + Skirt + 1;
        return Rectangle.Intersect(Texture.Bounds, new Rectangle(left, top, right - left, bottom - top));
    }

    private void Draw(int from, int to)
    {
        // A stretch may be empty, as the sea's skirt is, and MonoGame refuses to draw zero
        // triangles.
        if (to > from)
            _device.DrawPrimitives(PrimitiveType.TriangleList, from, (to - from) / 3);
    }

    /// <summary>Sea provinces have no colour, but they can be marked.</summary>
    private Range Add(ProvinceShape shape, bool isLand, List<VertexPositionColor> vertices, GroundRect ground)
    {
        var start = vertices.Count;
        if (isLand)
            AddTriangles(shape.skirt, vertices);
        var fill = vertices.Count;
        AddTriangles(shape.fill, vertices);
        return new Range(start, fill, vertices.Count, isLand ? FindBounds(shape.skirt.corners, ground) : Rectangle.Empty);
    }

    private static void AddTriangles(FlatMesh mesh, List<VertexPositionColor> vertices)
    {
        // Indices are resolved into plain triangles, so that a province is one unbroken stretch of
        // vertices that can be recoloured and drawn alone.
        foreach (var corner in mesh.indices)
            vertices.Add(new VertexPositionColor(new Vector3(mesh.corners[corner].X, 0, mesh.corners[corner].Y), Color.Transparent));
    }

    /// <summary>
    /// The skirt must have at least one corner, or Aggregate throws. The margins make up for the
    /// fractions cut off: from 10.6 with a size of 4.2, the result starts at 9 and is 7 wide, so it
    /// ends at 16, beyond 14.8.
    /// </summary>
    private Rectangle FindBounds(System.Numerics.Vector2[] corners, GroundRect ground)
    {
        var scale = Texture.Width / ground.Width;
        var least = corners.Aggregate(System.Numerics.Vector2.Min);
        var most = corners.Aggregate(System.Numerics.Vector2.Max);
        var left = (int)((least.X - ground.West) * scale) - 1;
        var top = (int)((ground.North - most.Y) * scale) - 1;
        var size = (most - least) * scale;
        return Rectangle.Intersect(Texture.Bounds, new Rectangle(left, top, (int)size.X + 3, (int)size.Y + 3));
    }
}
