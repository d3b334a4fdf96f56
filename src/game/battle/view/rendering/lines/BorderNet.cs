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

    /// <summary>The lines around and between provinces, each only once: dashes that lie on each other make a solid line.</summary>
    public List<Vector2[]> GetOutline(IReadOnlyCollection<int> outlined)
    {
        var pieces = new List<Vector2[]>();
        for (var i = 0; i < borders.Length; i++)
            if (outlined.Contains(borders[i].right))
                pieces.Add(borders[i].points);
            else if (outlined.Contains(borders[i].left))
                pieces.Add(GetReversedLine(i));
        return Curves.Join(pieces);
    }

    /// <summary>The lines between two provinces, with the armed one to their right.</summary>
    public IEnumerable<Vector2[]> GetRampart(int one, int other)
    {
        for (var i = 0; i < borders.Length; i++)
            if (GetSides(i) == (one, other) || GetSides(i) == (other, one))
                yield return provinces.GetProvinceDataBy(borders[i].right) is { provinceArmed: true } ? GetLine(i) : GetReversedLine(i);
    }

    /// <summary>Null beyond the map's edge.</summary>
    private bool? IsOcean(int province) => provinces.GetProvinceDataBy(province)?.provinceOcean;
}
