using System.Reflection;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Rescales live controls when the screen's scale changes, keeping their state.</summary>
internal sealed class Rescaler(Skin old, Skin next)
{
    private static readonly Dictionary<Type, PropertyInfo[]> Brushes = [];

    public void Apply(Widget widget)
    {
        Resize(widget);
        foreach (var property in BrushesOf(widget.GetType()))
            if (old.NameOf(property.GetValue(widget) as IBrush) is { } name)
                property.SetValue(widget, next.Frame(name));
        foreach (var child in widget.GetChildren())
            Apply(child);
        (widget as IReworded)?.ShowAgain();
    }

    /// <summary>A control's size includes its margin, and both were rounded alone.</summary>
    private void Resize(Widget widget)
    {
        var oldMargin = widget.Margin;
        var margin = Scale(widget.Margin);
        widget.Width = Scale(widget.Width - oldMargin.Width) + margin.Width;
        widget.Height = Scale(widget.Height - oldMargin.Height) + margin.Height;
        widget.MinWidth = Scale(widget.MinWidth - oldMargin.Width) + margin.Width;
        widget.MinHeight = Scale(widget.MinHeight - oldMargin.Height) + margin.Height;
        widget.MaxWidth = Scale(widget.MaxWidth - oldMargin.Width) + margin.Width;
        widget.MaxHeight = Scale(widget.MaxHeight - oldMargin.Height) + margin.Height;
        widget.Margin = margin;
        widget.Padding = Scale(widget.Padding);
        widget.BorderThickness = Scale(widget.BorderThickness);
        widget.Left = Scale(widget.Left) ?? 0;
        widget.Top = Scale(widget.Top) ?? 0;
    }

    private int? Scale(int? length) => length is { } pixels ? next.Lengths.Of(old.Lengths.Back(pixels)) : null;

    private Thickness Scale(Thickness sides) => next.Lengths.Of(old.Lengths.Back(sides));

    private static PropertyInfo[] BrushesOf(Type type)
    {
        if (!Brushes.TryGetValue(type, out var properties))
            Brushes[type] = properties = [.. type.GetProperties().Where(static property =>
                typeof(IBrush).IsAssignableFrom(property.PropertyType) && property.SetMethod is { IsPublic: true }
                    && property.Name != nameof(Image.Renderable))];
        return properties;
    }
}
