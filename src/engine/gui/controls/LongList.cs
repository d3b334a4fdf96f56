using MapRoom.Engine.Assets;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A virtualised list of fixed-height rows inside a ScrollArea. Only the visible rows exist; scrolling recycles them.</summary>
public sealed class LongList : Panel, IReworded
{
    private readonly List<(View View, int Index)> _rows = [];
    private Action<View, int> _show = static (_, _) => { };
    private int _count;

    public LongList() => LocationChanged += (_, _) => Refresh();

    /// <summary>In pixels at 100 %.</summary>
    [Unscaled]
    public int RowHeight { get; set; }

    /// <summary>In pixels at 100 %.</summary>
    [Unscaled]
    public int Gap { get; set; }

    /// <summary>How many rows are in view at most, cut ones included.</summary>
    [Unscaled]
    public int RowsInView { get; set; }

    private int Space => Skin.Current.Lengths.Of(Gap);

    private int Step => Math.Max(1, Skin.Current.Lengths.Of(RowHeight) + Space);

    /// <summary>The rows are used again for other data, so <paramref name="show"/> must set everything.</summary>
    public void Fill<TRow>(View owner, Template row, int count, Action<TRow, int> show) where TRow : View
    {
        _count = count;
        _show = (view, index) => show((TRow)view, index);
        for (var i = _rows.Count; i < Math.Min(count, RowsInView); i++)
            _rows.Add((owner.Create<TRow>(row, this), -1));
        ShowAgain();
        InvalidateMeasure();
    }

    /// <summary>Call it after the data behind the rows has changed.</summary>
    public void ShowAgain()
    {
        for (var i = 0; i < _rows.Count; i++)
            _rows[i] = (_rows[i].View, -1);
        Refresh();
    }

    /// <summary>Scrolls to a row if need be and returns it.</summary>
    public Widget RowAt(int index)
    {
        if (index < 0 || index >= _count)
            throw new InvalidOperationException($"«{Id}» has {_count} rows, not {index + 1}");
        if (_rows[index % _rows.Count].Index != index)
            Top = -index * Step;
        return _rows[index % _rows.Count].View.Root;
    }

    protected override Point InternalMeasure(Point availableSize) => new(availableSize.X, Math.Max(0, _count * Step - Space));

    private void Refresh()
    {
        var first = Math.Clamp(-Top / Step, 0, Math.Max(0, _count - _rows.Count));
        for (var index = first; index < first + _rows.Count; index++)
            Place(index % _rows.Count, index);
    }

    private void Place(int slot, int index)
    {
        var (view, shown) = _rows[slot];
        view.SetActive(index < _count);
        if (shown == index || index >= _count)
            return;
        _rows[slot] = (view, index);
        view.Root.Top = index * Step;
        _show(view, index);
    }
}
