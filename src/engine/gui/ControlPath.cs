using System.Globalization;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Names of controls from a view inwards, separated by "/". A number stands for a row of a list or a child of a panel.</summary>
public static class ControlPath
{
    /// <summary>The control at the end of the names, or null when one of them is missing.</summary>
    public static Widget? Find(Widget root, string path)
    {
        Widget? found = root;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            if ((found = Step(found, name)) == null)
                return null;
        return found;
    }

    /// <summary>Where a control lies on the screen, in its pixels.</summary>
    public static System.Drawing.Rectangle BoundsOf(Widget widget)
    {
        var bounds = widget.Bounds - widget.Margin;
        var corner = widget.ToGlobal(bounds.Location);
        return new System.Drawing.Rectangle(corner.X, corner.Y, bounds.Width, bounds.Height);
    }

    public static Point CentreOf(Widget widget) => widget.ToGlobal((widget.Bounds - widget.Margin).Center);

    public static IEnumerable<Widget> SelfAndParents(Widget? widget)
    {
        for (; widget != null; widget = widget.Parent)
            yield return widget;
    }

    /// <summary>The plates that a player could click now, in the order of their templates.</summary>
    public static IEnumerable<Plate> FindReachable(Widget root) => FindShownPlates(root).Where(plate => IsReachable(root, plate));

    /// <summary>Those too that he could click after scrolling.</summary>
    public static IEnumerable<Plate> FindReachableByScrolling(Widget root) =>
        FindShownPlates(root).Where(plate => IsReachable(root, plate) || IsOnlyScrolledAway(root, plate));

    public static ScrollArea? FindScrollArea(Widget? widget) => SelfAndParents(widget).OfType<ScrollArea>().FirstOrDefault();

    /// <summary>Neither disabled nor locked, and nothing lies over its middle.</summary>
    public static bool IsReachable(Widget root, Plate plate) =>
        plate.Enabled && DisplayGroup.AllowsInput(plate) && SelfAndParents(At(root, CentreOf(plate))).Contains(plate);

    /// <summary>The uppermost control at a pixel that would take the mouse.</summary>
    public static Widget? At(Widget widget, Point pixel)
    {
        if (!widget.Visible || !widget.ContainsGlobalPoint(pixel))
            return null;
        foreach (var child in widget.GetChildren().Reverse())
            if (At(child, pixel) is { } found)
                return found;
        return widget.InputFallsThrough(widget.ToLocal(pixel)) ? null : widget;
    }

    /// <summary>Whether a player sees the control at "SomeWindow/button". A wrong name inside a view that is shown throws.</summary>
    public static bool IsShownAt(Widget root, string path) => FindView(root, path) != null && IsShown(Demand(root, path));

    /// <summary>The control at "SomeWindow/button": the class of a view that is shown, and names inside it.</summary>
    public static Widget Demand(Widget root, string path)
    {
        var names = path.Split('/', 2);
        var view = FindView(root, path) ?? throw new InvalidOperationException($"{path}: «{names[0]}» is not shown");
        return names.Length == 1 ? view : Find(view, names[1])
            ?? throw new InvalidOperationException($"{path}: there is no such control; there are {string.Join(", ", Names(view))}");
    }

    internal static Plate Click(Widget root, string path)
    {
        var widget = Demand(root, path);
        Check(widget, path);
        if (widget is not Plate plate)
            throw new InvalidOperationException($"{path}: a {widget.GetType().Name} cannot be clicked");
        if (!IsReachable(root, plate) && !IsOnlyScrolledAway(root, plate))
            throw new InvalidOperationException($"{path} is {TellPlace(At(root, CentreOf(plate)))}");
        plate.DoClick();
        return plate;
    }

    private static bool IsOnlyScrolledAway(Widget root, Plate plate) =>
        plate.Enabled && DisplayGroup.AllowsInput(plate) && FindScrollArea(plate) is { } area
        && !area.ContainsGlobalPoint(CentreOf(plate)) && SelfAndParents(At(root, CentreOf(area))).Contains(area);

    private static IEnumerable<Plate> FindShownPlates(Widget parent) => parent.GetChildren(recursive: false, static child => child.Visible)
        .SelectMany(static child => child is Plate plate ? FindShownPlates(plate).Prepend(plate) : FindShownPlates(child));

    private static Widget? FindView(Widget root, string path)
    {
        var name = path.Split('/', 2)[0];
        return root.GetChildren(recursive: true, widget => widget.Id == name).LastOrDefault(IsShown);
    }

    private static Widget? Step(Widget parent, string name)
    {
        if (!int.TryParse(name, NumberStyles.None, CultureInfo.InvariantCulture, out var index))
            return parent.FindChildById(name);
        return parent.GetChildren(recursive: false, child => child.Visible).ElementAtOrDefault(index);
    }

    private static void Check(Widget widget, string path)
    {
        for (var part = widget; part != null; part = part.Parent)
            if (!part.Visible || !part.Enabled)
                throw new InvalidOperationException(
                    $"{path}: «{part.Id ?? part.GetType().Name}» is {(part.Visible ? "disabled" : "hidden")}");
        if (!DisplayGroup.AllowsInput(widget))
            throw new InvalidOperationException($"{path} is locked");
    }

    private static string TellPlace(Widget? cover) => cover == null
        ? "outside the screen"
        : $"covered by «{string.Join('/', SelfAndParents(cover).Select(static part => part.Id).OfType<string>().Reverse())}»";

    public static bool IsShown(Widget? widget)
    {
        for (; widget != null; widget = widget.Parent)
            if (!widget.Visible)
                return false;
        return true;
    }

    private static IEnumerable<string> Names(Widget view) =>
        view.GetChildren(recursive: true, static child => child.Id != null).Select(static child => child.Id).Distinct();
}
