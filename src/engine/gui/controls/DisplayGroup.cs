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

    /// <summary>Closed, or below a modal window: nothing inside takes input, not even a freed control.</summary>
    public bool IsShut { get; set; }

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
        for (var isFreed = false; widget != null; widget = widget.Parent)
        {
            isFreed = isFreed || Freed.TryGetValue(widget, out _);
            if (widget is DisplayGroup group && (group.IsShut || (!group.TakesInput && !isFreed)))
                return false;
        }
        return true;
    }

    /// <summary>Text uses point sampling, except while the group is scaled.</summary>
    public override void InternalRender(RenderContext context)
    {
        var isSmooth = MyraEnvironment.SmoothText;
        MyraEnvironment.SmoothText |= Scale != Vector2.One;
        base.InternalRender(context);
        MyraEnvironment.SmoothText = isSmooth;
    }
}
