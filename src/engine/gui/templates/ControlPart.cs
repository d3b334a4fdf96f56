using System.Globalization;
using System.Reflection;
using MapRoom.Engine.Scenes;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A parsed template element that can be instantiated repeatedly.</summary>
internal sealed record ControlPart(string Where, ConstructorInfo Constructor, object?[] Arguments)
{
    public string? Id { get; init; }

    /// <summary>More than one gives "unit0", "unit1" and so on.</summary>
    public int? Count { get; init; }

    public bool Fills { get; init; }
    public ViewClass? View { get; init; }
    public IReadOnlyList<(FieldInfo Field, object Value)> Settings { get; init; } = [];
    public IReadOnlyList<(PropertyInfo Property, Func<Skin, object> Value)> Values { get; init; } = [];
    public IReadOnlyList<ControlPart> Children { get; init; } = [];
    public IReadOnlyList<(string Name, ViewTemplate Template)> Templates { get; init; } = [];

    /// <summary>A view with a scope of its own. Its node has no parent yet.</summary>
    public View BuildView(Stage stage, string name)
    {
        var scope = new ViewScope(new Node(stage, name));
        var view = (View)Activator.CreateInstance(View?.Type ?? typeof(PlainView))!;
        view.Root = BuildControl(scope);
        view.Root.Id = name;
        if (Id != null)
            scope.Named.TryAdd(Id, view.Root);
        try
        {
            View?.Fill(view, scope);
        }
        catch (InvalidDataException error)
        {
            throw new InvalidDataException($"{Where}: {error.Message}", error);
        }
        foreach (var (field, value) in Settings)
            field.SetValue(view, value);
        return scope.Node.Add(view);
    }

    private void BuildInto(Widget parent, ViewScope scope)
    {
        if (Count == null)
            Add(parent, Build(scope, Id));
        for (var i = 0; i < Count; i++)
            Add(parent, Build(scope, Id + i.ToString(CultureInfo.InvariantCulture)));
    }

    private Widget Build(ViewScope scope, string? name)
    {
        if (View == null)
        {
            var widget = BuildControl(scope);
            widget.Id = name;
            scope.Name(name, widget);
            return widget;
        }
        var view = BuildView(scope.Node.Stage, name ?? View.Type.Name);
        view.Node.SetParent(scope.Node);
        scope.Name(name, view);
        return view.Root;
    }

    private Widget BuildControl(ViewScope scope)
    {
        var widget = (Widget)Constructor.Invoke(Arguments);
        if (Fills)
            LinearPanel.Fill.SetValue(widget, true);
        foreach (var (property, value) in Values)
            property.SetValue(widget, value(Skin.Current));
        AddMarginToSize(widget);
        foreach (var (name, template) in Templates)
            scope.Name(name, template);
        foreach (var child in Children)
            child.BuildInto(widget, scope);
        return widget;
    }

    /// <summary>Myra's sizes include the margin; in a template they don't.</summary>
    private static void AddMarginToSize(Widget widget)
    {
        widget.Width += widget.Margin.Width;
        widget.Height += widget.Margin.Height;
        widget.MinWidth += widget.Margin.Width;
        widget.MinHeight += widget.Margin.Height;
        widget.MaxWidth += widget.Margin.Width;
        widget.MaxHeight += widget.Margin.Height;
    }

    private static void Add(Widget parent, Widget child)
    {
        if (parent is ContentControl control)
            control.Content = child;
        else
            ((Container)parent).Widgets.Add(child);
    }
}
