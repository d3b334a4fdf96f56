using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Fades or locks everything inside it at once.</summary>
public sealed class DisplayGroup : Panel
{
    public bool TakesInput { get; set; } = true;

    /// <summary>Groups further out have no effect inside this one.</summary>
    public bool IgnoresParents { get; set; }

    public static bool AllowsInput(Widget? widget)
    {
        for (; widget != null; widget = widget.Parent)
        {
            if (widget is not DisplayGroup group)
                continue;
            if (!group.TakesInput)
                return false;
            if (group.IgnoresParents)
                return true;
        }
        return true;
    }

    public override void InternalRender(RenderContext context)
    {
        if (IgnoresParents)
            context.Opacity = Opacity;
        base.InternalRender(context);
    }
}
