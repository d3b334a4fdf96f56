using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Myra.MML;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A stack panel. Hidden children take no room, and filling children share the remainder, so that long text wraps before its
/// neighbours.
/// </summary>
public abstract class LinearPanel(bool isColumn) : Container
{
    public static readonly AttachedPropertyInfo<bool> Fill = AttachedPropertiesRegistry.Create(typeof(LinearPanel), "Fill",
        defaultValue: false, AttachedPropertyOption.AffectsMeasure);

    private readonly List<(Widget Widget, int Length)> _line = [];
    private int _gap;

    /// <summary>In pixels at 100 %.</summary>
    [Unscaled]
    public int Gap
    {
        get => _gap;
        set
        {
            _gap = value;
            InvalidateMeasure();
        }
    }

    private int Space => Skin.Current.Lengths.Of(_gap);

    protected override Point InternalMeasure(Point availableSize)
    {
        MeasureLine(availableSize);
        var length = (_line.Count - 1) * Space;
        var breadth = 0;
        foreach (var (widget, own) in _line)
        {
            length += Fill.GetValue(widget) ? Length(widget.Measure(Turn(own, Breadth(availableSize)))) : own;
            breadth = Math.Max(breadth, Breadth(widget.Measure(Turn(own, Breadth(availableSize)))));
        }
        return Turn(Math.Max(0, length), breadth);
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        MeasureLine(bounds.Size);
        var place = 0;
        foreach (var (widget, length) in _line)
        {
            widget.Arrange(new Rectangle(bounds.Location + Turn(place, breadth: 0), Turn(length, Breadth(bounds.Size))));
            place += length + Space;
        }
    }

    /// <summary>Measures the fixed children first, then divides the remainder.</summary>
    private void MeasureLine(Point available)
    {
        _line.Clear();
        var left = Length(available) + Space;
        var filling = 0;
        foreach (var widget in ChildrenCopy)
        {
            if (!widget.Visible)
                continue;
            left -= Space;
            var isFilling = Fill.GetValue(widget);
            filling += isFilling ? 1 : 0;
            _line.Add((widget, isFilling ? -1 : 0));
        }
        for (var i = 0; i < _line.Count; i++)
            if (_line[i].Length == 0)
                left -= Set(i, Length(_line[i].Widget.Measure(Turn(Math.Max(0, left), Breadth(available)))));
        for (var i = 0; i < _line.Count && filling > 0; i++)
            if (_line[i].Length < 0)
                left -= Set(i, Math.Max(0, left) / filling--);
    }

    private int Set(int index, int length)
    {
        _line[index] = (_line[index].Widget, length);
        return length;
    }

    private int Length(Point size) => isColumn ? size.Y : size.X;

    private int Breadth(Point size) => isColumn ? size.X : size.Y;

    private Point Turn(int length, int breadth) => isColumn ? new Point(breadth, length) : new Point(length, breadth);
}
