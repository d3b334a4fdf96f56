using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The borders between provinces. Each is one line with a province on either side.</summary>
public sealed class BorderNet(Vector2[][] lines, (int Right, int Left)[] sides, IReadOnlyCollection<int> landProvinces)
{
    private readonly HashSet<int> _land = [.. landProvinces];

    public int Count => lines.Length;

    public Vector2[] GetLine(int border) => lines[border];

    /// <summary>The same line walked the other way.</summary>
    public Vector2[] GetReversedLine(int border) => [.. lines[border].Reverse()];

    /// <summary>0 beyond the map's edge.</summary>
    public (int Right, int Left) GetSides(int border) => sides[border];

    public bool IsBetweenLand(int border) => _land.Contains(sides[border].Right) && _land.Contains(sides[border].Left);

    public bool IsBetweenSeas(int border) => sides[border] is { Right: > 0, Left: > 0 } side && !_land.Contains(side.Right) && !_land.Contains(side.Left);

    /// <summary>The lines around a province, which lies to their right.</summary>
    public List<Vector2[]> GetOutline(int province)
    {
        var pieces = new List<Vector2[]>();
        for (var i = 0; i < lines.Length; i++)
            if (sides[i].Right == province)
                pieces.Add(lines[i]);
            else if (sides[i].Left == province)
                pieces.Add(GetReversedLine(i));
        return Curves.Join(pieces);
    }

    /// <summary>The lines between two provinces.</summary>
    public IEnumerable<Vector2[]> GetBetween(int one, int other)
    {
        for (var i = 0; i < lines.Length; i++)
            if (sides[i] == (one, other) || sides[i] == (other, one))
                yield return lines[i];
    }
}
