using MapRoom.Engine.Logging;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>Everything that can be clicked: buttons, tabs, rows and cards differ only in their style.</summary>
public class Plate : Button
{
    private const string Danger = "danger";
    private const int RingDistance = 4;
    private int? _press;

    public Plate(string style = Stylesheet.DefaultStyleName) : base(style) => AcceptsKeyboardFocus = true;

    /// <summary>Hides Myra's event, which also fires when an earlier press began here and ended elsewhere.</summary>
    public new event EventHandler? Click;

    public bool Selected { get; set; }

    internal virtual bool HasFocusRing { get; set; }

    protected override bool UseOverBackground => base.UseOverBackground && DisplayGroup.AllowsInput(this);

    public override IBrush GetCurrentBackground() =>
        (Selected ? Skin.Current.SelectedLook(Background) : null) ?? base.GetCurrentBackground();

    public override void OnTouchDown()
    {
        if (!DisplayGroup.AllowsInput(this))
            return;
        base.OnTouchDown();
        _press = MyraInput.Press;
    }

    public override void OnTouchUp()
    {
        base.OnTouchUp();
        var isClick = _press == MyraInput.Press && Enabled && DisplayGroup.AllowsInput(this);
        _press = null;
        if (isClick)
            Failsafe.Raise(Click, listener => listener(this, EventArgs.Empty));
    }

    /// <summary>Return acts like Space, except on buttons whose action cannot be undone.</summary>
    public override void OnKeyDown(Keys k)
    {
        base.OnKeyDown(k);
        if (k == Keys.Enter && StyleName != Danger)
            DoClick();
    }

    /// <summary>A pressed plate sinks by a pixel.</summary>
    public override void OnPressedChanged()
    {
        base.OnPressedChanged();
        if (Content != null)
            Content.Top = IsPressed ? Skin.Current.Lengths.Of(1) : 0;
    }

    public override void InternalRender(RenderContext context)
    {
        base.InternalRender(context);
        if (!HasFocusRing || !DisplayGroup.AllowsInput(this))
            return;
        var ring = BackgroundBounds;
        ring.Inflate(Skin.Current.Lengths.Of(RingDistance), Skin.Current.Lengths.Of(RingDistance));
        Skin.Current.Frame("focus_ring").Draw(context, ring, Color.White);
    }
}
