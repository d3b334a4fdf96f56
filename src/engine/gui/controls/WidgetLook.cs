using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

public static class WidgetLook
{
    /// <summary>Changes a control's style but keeps its size, which Myra's SetStyle resets.</summary>
    public static void SetLook(this Widget widget, string style)
    {
        if (widget.StyleName == style)
            return;
        var width = widget.Width;
        var height = widget.Height;
        widget.SetStyle(style);
        widget.Width = width;
        widget.Height = height;
    }
}
