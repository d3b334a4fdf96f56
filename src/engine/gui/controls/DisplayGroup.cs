using System.Runtime.CompilerServices;
using Myra;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Vector2 = Microsoft.Xna.Framework.Vector2;

namespace MapRoom.Engine.Gui;

/// <summary>Fades or locks everything inside it at once.</summary>
public sealed class DisplayGroup : Panel
{
    private static readonly ConditionalWeakTable<Widget, object> Freed = [];

    public bool TakesInput { get; set; } = true;

    /// <summary>Lets a control take input whatever the groups around it say, or ends that.</summary>
    public static void Free(Widget widget, bool isFree)
    {
        if (isFree)
            Freed.AddOrUpdate(widget, Freed);
        else
            Freed.Remove(widget);
    }

    public static bool AllowsInput(Widget? widget)
    {
        for (; widget != null; widget = widget.Parent)
        {
            if (Freed.TryGetValue(widget, out _))
                return true;
            if (widget is DisplayGroup { TakesInput: false })
                return false;
        }
        return true;
    }

    /// <summary>Letters are drawn pixel by pixel, except while the group is not at its full size.</summary>
    public override void InternalRender(RenderContext context)
    {
        var isSmooth = MyraEnvironment.SmoothText;
        MyraEnvironment.SmoothText |= Scale != Vector2.One;
        base.InternalRender(context);
        MyraEnvironment.SmoothText = isSmooth;
    }
}
