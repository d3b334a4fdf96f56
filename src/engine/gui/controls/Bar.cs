using Myra.Graphics2D.UI;
using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>A progress bar.</summary>
public sealed class Bar : HorizontalProgressBar
{
    public Bar(string style = Stylesheet.DefaultStyleName) : base(style) => Maximum = 1;

    /// <summary>From 0 to 1.</summary>
    public float Fraction
    {
        get => Value;
        set => Value = Math.Clamp(value, 0, 1);
    }
}
