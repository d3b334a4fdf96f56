using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The borders between provinces. Each is one line with a province on either side.</summary>
public sealed class BorderNet(MapBorder[] borders, IProvincesPropertiesConfig provinces)
{
    public int Count => borders.Length;

    public Vector2[] GetLine(int border) => borders[border].points;

    /// <summary>The same line walked the other way.</summary>
    public Vector2[] GetReversedLine(int border) => [.. borders[border].points.Reverse()];

    /// <summary>The provinces to the right and to the left; 0 beyond the map's edge.</summary>
    public (int Right, int Left) GetSides(int border) => (borders[border].right, borders[border].left);

    public bool IsBetweenLand(int border) => IsOcean(borders[border].right) == false && IsOcean(borders[border].left) == false;

    public bool IsBetweenSeas(int border) => IsOcean(borders[border].right) == true && IsOcean(borders[border].left) == true;

    /// <summary>The lines around a province, which lies to their right.</summary>
    public List<Vector2[]> GetOutline(int province)
    {
        var pieces = new List<Vector2[]>();
        for (var i = 0; i < borders.Length; i++)
            if (borders[i].right == province)
                pieces.Add(borders[i].points);
            else if (borders[i].left == province)
                pieces.Add(GetReversedLine(i));
        return Curves.Join(pieces);
    }

    /// <summary>The lines between two provinces.</summary>
    public IEnumerable<Vector2[]> GetBetween(int one, int other)
    {
        for (var i = 0; i < borders.Length; i++)
            if (GetSides(i) == (one, other) || GetSides(i) == (other, one))
                yield return borders[i].points;
    }

    /// <summary>Null beyond the map's edge.</summary>
    private bool? IsOcean(int province) => provinces.GetProvinceDataBy(province)?.provinceOcean;
}
