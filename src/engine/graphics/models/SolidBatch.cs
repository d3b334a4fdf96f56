using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using BoundingBox = Microsoft.Xna.Framework.BoundingBox;
using BoundingFrustum = Microsoft.Xna.Framework.BoundingFrustum;
using ContainmentType = Microsoft.Xna.Framework.ContainmentType;

namespace MapRoom.Engine.Graphics;

/// <summary>Batches posed models as pre-lit triangles into few draw calls. Its buffers are reused between frames.</summary>
public sealed class SolidBatch(GraphicsDevice device) : IDisposable
{
    private const int MaxParts = 64;

    private readonly List<(int End, BoundingBox Bounds)> _models = [];
    private readonly BoundingFrustum _sight = new(Matrix4x4.Identity);
    private VertexPositionColorTexture[] _vertices = new VertexPositionColorTexture[4096];
    private DynamicVertexBuffer? _buffer;
    private int _count;

    public bool IsEmpty => _count == 0;

    public void Clear()
    {
        _count = 0;
        _models.Clear();
    }

    /// <summary>Without a clip the model is in its rest pose.</summary>
    public void Add(SolidModel model, in SolidPlace place, SolidClip? clip = null, float time = 0)
    {
        var needed = _count + 3 * model.TrianglesTotal;
        if (needed > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(needed, 2 * _vertices.Length));
        Span<Matrix4x4> pose = stackalloc Matrix4x4[MaxParts];
        model.Pose(clip, clip is { loop: true } ? time % clip.seconds : time, pose);
        var (written, bounds) = SolidWriter.Write(model, pose, place, _vertices.AsSpan(_count));
        _count += written;
        _models.Add((_count, bounds));
    }

    /// <summary>Uploads the vertices to the GPU.</summary>
    public void Upload()
    {
        if (_count == 0)
            return;
        if (_buffer == null || _buffer.VertexCount < _count)
        {
            _buffer?.Dispose();
            _buffer =
                new DynamicVertexBuffer(device, VertexPositionColorTexture.VertexDeclaration, _vertices.Length, BufferUsage.WriteOnly);
        }
        _buffer.SetData(_vertices, 0, _count, SetDataOptions.Discard);
    }

    public void Draw(Effect effect)
    {
        if (_count == 0)
            return;
        Begin(effect);
        DrawVertices(first: 0, _count);
    }

    /// <summary>Frustum-culls the models. Consecutive visible ones share a draw call.</summary>
    public void DrawInSight(Effect effect, in Matrix4x4 viewProjection)
    {
        if (_count == 0)
            return;
        Begin(effect);
        _sight.Matrix = viewProjection;
        var first = 0;
        var last = 0;
        foreach (var (end, bounds) in _models)
        {
            if (_sight.Contains(bounds) == ContainmentType.Disjoint)
            {
                DrawVertices(first, last);
                first = end;
            }
            last = end;
        }
        DrawVertices(first, last);
    }

    public void Dispose() => _buffer?.Dispose();

    private void Begin(Effect effect)
    {
        device.SetVertexBuffer(_buffer);
        effect.Apply();
    }

    private void DrawVertices(int first, int end)
    {
        if (end > first)
            device.DrawPrimitives(PrimitiveType.TriangleList, first, (end - first) / 3);
    }
}
