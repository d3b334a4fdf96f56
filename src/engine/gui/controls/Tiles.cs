using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Children in rows of equally wide columns. Hidden ones take no room.</summary>
public sealed class Tiles : Container
{
    private readonly List<Widget> _shown = [];

    /// <summary>In pixels at 100 %.</summary>
    [Unscaled]
    public int Gap { get; set; }

    [Unscaled]
    public int Columns { get; set; } = 1;

    private int Space => Skin.Current.Lengths.Of(Gap);

    protected override Point InternalMeasure(Point availableSize)
    {
        CollectShown();
        var cell = CellWidth(availableSize.X);
        var width = 0;
        var height = -Space;
        for (var row = 0; row < _shown.Count; row += Columns)
            height += RowHeight(row, cell, ref width) + Space;
        return new Point(width * Columns + Space * (Columns - 1), Math.Max(0, height));
    }

    protected override void InternalArrange()
    {
        CollectShown();
        var cell = CellWidth(ActualBounds.Width);
        var top = ActualBounds.Y;
        var width = 0;
        for (var row = 0; row < _shown.Count; row += Columns)
        {
            var height = RowHeight(row, cell, ref width);
            for (var i = row; i < Math.Min(row + Columns, _shown.Count); i++)
                _shown[i].Arrange(new Rectangle(ActualBounds.X + (i - row) * (cell + Space), top, cell, height));
            top += height + Space;
        }
    }

    private int CellWidth(int width) => (width - Space * (Columns - 1)) / Columns;

    private int RowHeight(int first, int cell, ref int width)
    {
        var height = 0;
        for (var i = first; i < Math.Min(first + Columns, _shown.Count); i++)
        {
            var size = _shown[i].Measure(new Point(cell, int.MaxValue / 2));
            width = Math.Max(width, size.X);
            height = Math.Max(height, size.Y);
        }
        return height;
    }

    private void CollectShown()
    {
        _shown.Clear();
        foreach (var child in ChildrenCopy)
            if (child.Visible)
                _shown.Add(child);
    }
}
