/*
 * Turns border lines into rows of province ids. Paint first collects where the borders cross the
 * middle line of each row, then Fill walks every row from west to east and changes the province at
 * each crossing. The borders must keep the order of drawing.Sides, since one index reads both.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Rasterises the provinces into the touch grid with a scanline fill.</summary>
public static class TouchGrid
{
    private const int Square = ProvincesTouchGrid.TOUCH_GRID_COMPRESSION_FACTOR;

    public static short[][] Paint(MapDrawing drawing, Vector2[][] borders)
    {
        var crossings = new List<(float X, short EastOf)>[drawing.Height / Square];
        for (var row = 0; row < crossings.Length; row++)
            crossings[row] = [];
        for (var i = 0; i < borders.Length; i++)
            for (var j = 1; j < borders[i].Length; j++)
                Cross(crossings, borders[i][j - 1], borders[i][j], drawing.Sides[i]);
        return Array.ConvertAll(crossings, row => Fill(row, drawing.Width / Square));
    }

    private static void Cross(List<(float X, short EastOf)>[] crossings, Vector2 from, Vector2 to, (int Right, int Left) sides)
    {
        var (north, south) = from.Y < to.Y ? (from.Y, to.Y) : (to.Y, from.Y);
        // A piece owns its northern end but not its southern one, so a border that runs on through
        // a row's middle counts once. Level pieces never count, which keeps the division below
        // from meeting zero.
        for (var row = Math.Max(0, (int)(north / Square) - 1); row < crossings.Length && Middle(row) < south; row++)
            if (Middle(row) >= north)
            {
                var x = from.X + (to.X - from.X) * (Middle(row) - from.Y) / (to.Y - from.Y);
                // With y growing to the south, a piece whose y falls runs north and has the east
                // on its right.
                crossings[row].Add((x, (short)(to.Y < from.Y ? sides.Right : sides.Left)));
            }
    }

    private static short[] Fill(List<(float X, short EastOf)> crossings, int columns)
    {
        crossings.Sort();
        var squares = new short[columns];
        var next = 0;
        // Squares west of the first crossing keep -1.
        short province = -1;
        for (var column = 0; column < columns; column++)
        {
            while (next < crossings.Count && crossings[next].X <= Middle(column))
                province = crossings[next++].EastOf;
            squares[column] = province;
        }
        return squares;
    }

    private static float Middle(int square) => (square + 0.5f) * Square;
}
