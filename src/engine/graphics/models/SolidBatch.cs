using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Collects posed models as lit triangles and draws them in one call. Its memory is used again.</summary>
public sealed class SolidBatch(GraphicsDevice device) : IDisposable
{
    private const int MostParts = 64;

    private VertexPositionColorTexture[] _vertices = new VertexPositionColorTexture[4096];
    private DynamicVertexBuffer? _buffer;
    private int _count;

    public bool IsEmpty => _count == 0;

    public void Clear() => _count = 0;

    /// <summary>Without a clip the parts rest.</summary>
    public void Add(SolidModel model, in SolidPlace place, SolidClip? clip = null, float time = 0)
    {
        var needed = _count + 3 * model.TrianglesTotal;
        if (needed > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(needed, 2 * _vertices.Length));
        Span<Matrix4x4> pose = stackalloc Matrix4x4[MostParts];
        model.Pose(clip, clip is { loop: true } ? time % clip.seconds : time, pose);
        _count += SolidWriter.Write(model, pose, place, _vertices.AsSpan(_count));
    }

    /// <summary>Moves what was collected to the graphics card.</summary>
    public void Upload()
    {
        if (_count == 0)
            return;
        if (_buffer == null || _buffer.VertexCount < _count)
        {
            _buffer?.Dispose();
            _buffer = new DynamicVertexBuffer(device, VertexPositionColorTexture.VertexDeclaration, _vertices.Length, BufferUsage.WriteOnly);
        }
        _buffer.SetData(_vertices, 0, _count, SetDataOptions.Discard);
    }

    public void Draw(Effect effect)
    {
        if (_count == 0)
            return;
        device.SetVertexBuffer(_buffer);
        effect.Apply();
        device.DrawPrimitives(PrimitiveType.TriangleList, 0, _count / 3);
    }

    public void Dispose() => _buffer?.Dispose();
}
