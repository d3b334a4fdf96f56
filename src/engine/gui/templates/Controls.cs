using System.Reflection;
using MapRoom.Engine.Assets;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>The controls that templates may use: ours, and a plain panel.</summary>
internal static class Controls
{
    private const BindingFlags Settable = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly Dictionary<string, Type> Types = typeof(Plate).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Widget)) && !type.IsAbstract)
        .Append(typeof(Panel))
        .ToDictionary(static type => type.Name);

    public static Type Find(string name) => Types.GetValueOrDefault(name) ?? throw Unknown.Name("control", name, Types.Keys);

    /// <summary>Ours before Myra's where both have one of this name.</summary>
    public static PropertyInfo? FindProperty(Type type, string name) => type.GetProperties(Settable)
        .Where(property => property.Name == name && property.SetMethod is { IsPrivate: false })
        .MinBy(static property => property.DeclaringType!.Assembly == typeof(Plate).Assembly ? 0 : 1);

    /// <summary>What stands in a row or on a plate is centred, unless the template says otherwise.</summary>
    public static IEnumerable<(PropertyInfo, Func<Skin, object>)> Defaults(Type type, Type? parent)
    {
        var onPlate = parent != null && parent.IsAssignableTo(typeof(Plate)) && !type.IsSubclassOf(typeof(Container));
        if (onPlate)
            yield return (FindProperty(type, nameof(Widget.HorizontalAlignment))!, static _ => HorizontalAlignment.Center);
        if (onPlate || parent == typeof(Row))
            yield return (FindProperty(type, nameof(Widget.VerticalAlignment))!, static _ => VerticalAlignment.Center);
    }
}
