using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Leaves out points of the borders, so that searches over a whole country's outline stay quick. Both neighbours keep the
/// same points. An arc that would cross another one, or squash a province, is drawn more exactly than the others.
/// </summary>
public sealed class BorderSimplifier
{
    private const float Coarsest = 14, Finest = 1; // map pixels that a line may stray
    private const float GreatestLossOfArea = 0.15f;
    private readonly MapDrawing _drawing;
    private readonly float[] _tolerances;

    private BorderSimplifier(MapDrawing drawing)
    {
        _drawing = drawing;
        _tolerances = Array.ConvertAll(drawing.Arcs, _ => Coarsest);
        Arcs = Array.ConvertAll(drawing.Arcs, arc => Lines.Simplify(arc, Coarsest));
    }

    private Vector2[][] Arcs { get; }

    public static Vector2[][] Simplify(MapDrawing drawing)
    {
        var simplifier = new BorderSimplifier(drawing);
        while (simplifier.FindFaults() is { Count: > 0 } faults)
            foreach (var arc in faults)
                simplifier.Refine(arc);
        return simplifier.Arcs;
    }

    private void Refine(int arc)
    {
        if (_tolerances[arc] < Finest)
            throw new InvalidDataException($"The border {arc} cannot be simplified: it touches another one");
        Arcs[arc] = Lines.Simplify(_drawing.Arcs[arc], _tolerances[arc] /= 2);
    }

    private HashSet<int> FindFaults()
    {
        var squashed = _drawing.Provinces.Where(IsSquashed).SelectMany(province => province.rings[0]);
        HashSet<int> faults = [.. squashed.Select(arc => arc >= 0 ? arc : -arc - 1)];
        faults.RemoveWhere(arc => Arcs[arc].Length == _drawing.Arcs[arc].Length);
        var pieces = Arcs.SelectMany((arc, i) => arc.Zip(arc.Skip(1), (a, b) => (Arc: i, A: a, B: b)))
            .OrderBy(piece => MathF.Min(piece.A.X, piece.B.X)).ToArray();
        for (var i = 0; i < pieces.Length; i++)
            for (var j = i + 1; j < pieces.Length
                && MathF.Min(pieces[j].A.X, pieces[j].B.X) <= MathF.Max(pieces[i].A.X, pieces[i].B.X); j++)
                if (Cross(pieces[i].A, pieces[i].B, pieces[j].A, pieces[j].B))
                    faults.UnionWith([pieces[i].Arc, pieces[j].Arc]);
        return faults;
    }

    private bool IsSquashed(DrawnProvince province)
    {
        var exact = Area(MapDrawing.Ring(province.rings[0], _drawing.Arcs));
        var rough = Area(MapDrawing.Ring(province.rings[0], Arcs));
        return MathF.Abs(rough - exact) > GreatestLossOfArea * exact;
    }

    private static float Area(List<Vector2> ring) => ring.Zip(ring.Skip(1), Turn).Sum() / 2;

    private static float Turn(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Lines that only share an end do not cross, nor do two that lie on one straight line.</summary>
    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        if (a == c || a == d || b == c || b == d)
            return false;
        var first = Between(a, b, c, d);
        var second = Between(c, d, a, b);
        return first <= 0 && second <= 0 && first + second < 0;
    }

    /// <summary>Negative when two points lie on different sides of a line, 0 when one lies on it.</summary>
    private static int Between(Vector2 start, Vector2 end, Vector2 one, Vector2 other) =>
        MathF.Sign(Turn(end - start, one - start)) * MathF.Sign(Turn(end - start, other - start));
}
