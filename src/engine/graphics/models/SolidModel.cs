/*
 * Turns part descriptions into coloured triangles once, at construction, and computes a matrix for
 * each part whenever a pose is asked for. The constructor resolves parent names to indices and
 * bakes colour and shade into the triangles, so that Pose only has matrices to work out.
 * SolidWriter pairs the matrix and the triangles of a part by their common index, which is the
 * part's position in the array given to the constructor.
 */
using System.Globalization;
using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A flat-shaded model with animated parts. Model space is right-handed: z up, -y the front, +x to its left. It needs no graphics
/// device.
/// </summary>
public sealed class SolidModel
{
    private const float DarkestShade = 0.6f;

    private readonly SolidPart[] _parts;
    private readonly int[] _parents;
    private readonly SolidTriangle[][] _triangles;
    private readonly Matrix4x4 _scale;

    /// <summary>Colours of parts are "#rrggbb" or words of the palette.</summary>
    public SolidModel(SolidPart[] parts, float scale, IReadOnlyDictionary<string, string> palette)
    {
        _parts = parts;
        _scale = Matrix4x4.CreateScale(scale);
        // A parent name that matches no part gives -1, which Pose takes as the mark of a root.
        // Names should be unique, as the first match wins here and in FindPart.
        _parents = Array.ConvertAll(parts, part => Array.FindIndex(parts, other => other.name == part.parent));
        // A colour that is no key of the palette is passed on as it stands, so it must already be
        // "#rrggbb".
        _triangles = Array.ConvertAll(parts, part => ReadTriangles(part, ReadColour(palette.GetValueOrDefault(part.colour, part.colour))));
        TrianglesTotal = _triangles.Sum(part => part.Length);
    }

    public int PartsTotal => _parts.Length;
    public int TrianglesTotal { get; }

    public ReadOnlySpan<SolidTriangle> GetTriangles(int part) => _triangles[part];

    public int FindPart(string name) => Array.FindIndex(_parts, part => part.name == name);

    /// <summary>Computes each part's transform; without a clip, the rest pose.</summary>
    public void Pose(SolidClip? clip, float time, Span<Matrix4x4> result)
    {
        for (var i = 0; i < _parts.Length; i++)
        {
            var (turn, way, size) = clip == null ? (Vector3.Zero, Vector3.Zero, Vector3.One) : ReadTracks(clip, _parts[i].name, time);
            // With row vectors the leftmost matrix acts first: a corner is sized and turned about
            // the part's own origin, then moved to the pivot plus the animated offset.
            var place = Matrix4x4.CreateScale(size)
                * Matrix4x4.CreateRotationX(turn.X) * Matrix4x4.CreateRotationY(turn.Y) * Matrix4x4.CreateRotationZ(turn.Z)
                * Matrix4x4.CreateTranslation(new Vector3(_parts[i].pivot) + way);
            // The parent's matrix is read from the same span, so a parent must stand before its
            // children. The model's scale enters only at a root; children inherit it through the
            // chain and would be scaled twice if it were applied to them too.
            result[i] = place * (_parents[i] < 0 ? _scale : result[_parents[i]]);
        }
    }

    private static (Vector3 Turn, Vector3 Way, Vector3 Size) ReadTracks(SolidClip clip, string part, float time)
    {
        var turn = Vector3.Zero;
        var way = Vector3.Zero;
        var size = Vector3.One;
        // Properties without a track keep their neutral value. Should two tracks name the same
        // part and property, the later one wins.
        foreach (var track in clip.tracks)
            if (track.part != part)
                continue;
            else if (track.property == "rotation")
                turn = track.At(time) * (MathF.PI / 180);
            else if (track.property == "position")
                way = track.At(time);
            else
                size = track.At(time);
        return (turn, way, size);
    }

    private static SolidTriangle[] ReadTriangles(SolidPart part, Vector3 colour)
    {
        var triangles = new List<SolidTriangle>();
        for (var i = 0; i < part.positions.Length; i += 9)
        {
            // Digit 0 gives 0.6, 5 gives 0.6 + 0.4 * 5 / 9 = 0.82 and 9 gives 1. Nine floats make
            // a triangle, so i / 9 is its digit.
            var shade = part.shade == null ? 1 : DarkestShade + (1 - DarkestShade) * (part.shade[i / 9] - '0') / 9;
            var triangle = new SolidTriangle(Corner(part, i), Corner(part, i + 3), Corner(part, i + 6), colour * shade);
            // Drops triangles with practically no area: their normal has no direction, and
            // normalising a zero vector for the light would yield NaN.
            if (triangle.Normal.LengthSquared() > 1e-14f)
                triangles.Add(triangle);
        }
        return [.. triangles];
    }

    private static Vector3 Corner(SolidPart part, int i) => new(part.positions.AsSpan(i, 3));

    private static Vector3 ReadColour(string hex)
    {
        // Skips the "#". For example "#ff8000" gives 255, 128 and 0, so (1, 0.5, 0) after the
        // division.
        var number = int.Parse(hex.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3(number >> 16, number >> 8 & 255, number & 255) / 255;
    }
}
