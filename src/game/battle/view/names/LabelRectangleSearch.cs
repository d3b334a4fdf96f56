using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>
/// Finds the largest rectangle at one angle that lies inside a region and outside its holes. The region is turned until the
/// angle is level, and its own coordinates make the grid whose cells are joined to rectangles. The work space grows with
/// the largest region and is used again.
/// </summary>
public sealed class LabelRectangleSearch
{
    private const float LevelAngle = 0.1f;

    private readonly List<float> _crossings = [], _widths = [], _heights = [];
    private float[] _columns = [], _rows = [];
    private bool[] _corners = [];
    private float[] _runsEast = [], _runsNorth = [];
    private int _count;

    /// <summary>At the angle 0 only rectangles that are at least as wide as high are taken.</summary>
    public LabelRectangle Find(IReadOnlyList<Vector2> region, IReadOnlyList<IReadOnlyList<Vector2>> holes, float angle)
    {
        _count = region.Count;
        if (_count < 4)
            return default;
        var turnedRegion = Turn(region, angle);
        var turnedHoles = holes.Select(hole => Turn(hole, angle)).ToArray();
        MakeGrid(turnedRegion);
        MarkCorners(turnedRegion, turnedHoles);
        MeasureRuns();
        return FindLargest(angle);
    }

    private static Vector2[] Turn(IReadOnlyList<Vector2> polygon, float angle)
    {
        var turned = new Vector2[polygon.Count];
        for (var i = 0; i < turned.Length; i++)
            turned[i] = Turn(polygon[i], angle);
        return turned;
    }

    private static Vector2 Turn(Vector2 point, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }

    private void MakeGrid(Vector2[] region)
    {
        if (_columns.Length < _count)
        {
            _columns = new float[_count];
            _rows = new float[_count];
            _corners = new bool[_count * _count];
            _runsEast = new float[_count * _count];
            _runsNorth = new float[_count * _count];
        }
        for (var i = 0; i < _count; i++)
        {
            _columns[i] = region[i].X;
            _rows[i] = region[i].Y;
        }
        Array.Sort(_columns, 0, _count);
        Array.Sort(_rows, 0, _count);
    }

    /// <summary>Goes along each row of the grid from crossing to crossing, in place of asking for every corner.</summary>
    private void MarkCorners(Vector2[] region, Vector2[][] holes)
    {
        for (var row = 0; row < _count; row++)
        {
            var corners = _corners.AsSpan(row * _count, _count);
            corners.Clear();
            MarkRow(region, _rows[row], corners, isInside: true);
            foreach (var hole in holes)
                MarkRow(hole, _rows[row], corners, isInside: false);
        }
    }

    private void MarkRow(Vector2[] polygon, float y, Span<bool> corners, bool isInside)
    {
        _crossings.Clear();
        for (int i = 0, j = polygon.Length - 1; i < polygon.Length; j = i++)
            if ((polygon[i].Y < y && y <= polygon[j].Y) || (polygon[j].Y < y && y <= polygon[i].Y))
                _crossings.Add(polygon[i].X + (y - polygon[i].Y) / (polygon[j].Y - polygon[i].Y) * (polygon[j].X - polygon[i].X));
        _crossings.Sort();
        var passed = 0;
        for (var column = 0; column < corners.Length; column++)
        {
            while (passed < _crossings.Count && _columns[column] > _crossings[passed])
                passed++;
            if (passed % 2 == 1)
                corners[column] = isInside;
        }
    }

    /// <summary>
    /// For each cell how far one can go east and north through inner cells; negative for a cell that is not inner. Cells may have no
    /// width.
    /// </summary>
    private void MeasureRuns()
    {
        for (var row = _count - 2; row >= 0; row--)
            for (var column = _count - 2; column >= 0; column--)
            {
                var cell = row * _count + column;
                var isInner = _corners[cell] && _corners[cell + 1] && _corners[cell + _count] && _corners[cell + _count + 1];
                var east = column < _count - 2 ? _runsEast[cell + 1] : 0;
                var north = row < _count - 2 ? _runsNorth[cell + _count] : 0;
                _runsEast[cell] = isInner ? MathF.Max(east, 0) + _columns[column + 1] - _columns[column] : -1;
                _runsNorth[cell] = isInner ? MathF.Max(north, 0) + _rows[row + 1] - _rows[row] : -1;
            }
    }

    private LabelRectangle FindLargest(float angle)
    {
        var bestArea = 0f;
        var bestSize = Vector2.Zero;
        var corner = Vector2.Zero;
        for (var row = 0; row < _count - 1; row++)
            for (var column = 0; column < _count - 1; column++)
            {
                var cell = row * _count + column;
                if (_runsEast[cell] < 0 || _runsEast[cell] * _runsNorth[cell] < bestArea)
                    continue;
                var size = FindLargestAt(row, column, MathF.Abs(angle) > LevelAngle, bestArea);
                if (size.X * size.Y > bestArea)
                {
                    bestArea = size.X * size.Y;
                    bestSize = size;
                    corner = new Vector2(_columns[column], _rows[row]);
                }
            }
        return bestArea > 0 ? new LabelRectangle(Turn(corner + bestSize / 2, -angle), bestSize, angle) : default;
    }

    /// <summary>The largest rectangle with its lower left corner in this cell.</summary>
    private Vector2 FindLargestAt(int row, int column, bool mayStand, float bestArea)
    {
        CollectSpans(_widths, _runsEast, row * _count + column, _count, _count - 1 - row);
        CollectSpans(_heights, _runsNorth, row * _count + column, step: 1, _count - 1 - column);
        var best = Vector2.Zero;
        for (var i = 0; _widths.Count == _heights.Count && i < _widths.Count; i++)
        {
            var size = new Vector2(_widths[i], _heights[^(i + 1)]);
            if (size.X * size.Y > bestArea && (size.X >= size.Y || mayStand))
            {
                best = size;
                bestArea = size.X * size.Y;
            }
        }
        return best;
    }

    /// <summary>Ever shorter runs on the way through inner cells.</summary>
    private static void CollectSpans(List<float> spans, float[] runs, int cell, int step, int cells)
    {
        spans.Clear();
        for (var i = 0; i < cells && runs[cell] >= 0; i++, cell += step)
            if (spans.Count == 0 || runs[cell] < spans[^1])
                spans.Add(runs[cell]);
    }
}
