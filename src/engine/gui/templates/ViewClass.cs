using System.Reflection;
using MapRoom.Engine.Assets;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A view's class with the fields that its template fills: those without an underscore.</summary>
internal sealed class ViewClass
{
    private readonly FieldInfo[] _parts;
    private readonly Dictionary<string, FieldInfo> _settings;

    public ViewClass(Type type)
    {
        Type = type;
        var fields = FieldsOf(type).ToLookup(static field => IsPart(field.FieldType));
        _parts = [.. fields[true]];
        _settings = fields[false].ToDictionary(static field => field.Name);
    }

    public Type Type { get; }

    public FieldInfo Setting(string name) =>
        _settings.GetValueOrDefault(name) ?? throw Unknown.Name($"setting of {Type.Name}", name, _settings.Keys);

    public void Fill(View view, ViewScope scope)
    {
        foreach (var field in _parts)
            field.SetValue(view, field.FieldType.IsArray ? FindAll(field, scope) : Find(field, scope, field.Name, field.FieldType));
    }

    private static bool IsPart(Type type)
    {
        var part = type.IsArray ? type.GetElementType()! : type;
        return part.IsAssignableTo(typeof(Widget)) || part.IsAssignableTo(typeof(View)) || part == typeof(Template);
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly;
        for (var level = type; level != typeof(View) && level != null; level = level.BaseType)
            foreach (var field in level.GetFields(own))
                if (char.IsLetter(field.Name[0]) && !field.IsInitOnly && !field.FieldType.IsAssignableTo(typeof(Delegate)))
                    yield return field;
    }

    /// <summary>"unit0", "unit1" and so on.</summary>
    private static Array FindAll(FieldInfo field, ViewScope scope)
    {
        var type = field.FieldType.GetElementType()!;
        var count = 0;
        while (scope.Named.ContainsKey(field.Name + count))
            count++;
        if (count == 0)
            throw Unknown.Name(type.Name, field.Name + 0, scope.Named.Keys);
        var parts = Array.CreateInstance(type, count);
        for (var i = 0; i < count; i++)
            parts.SetValue(Find(field, scope, field.Name + i, type), i);
        return parts;
    }

    private static object Find(FieldInfo field, ViewScope scope, string name, Type type)
    {
        if (!scope.Named.TryGetValue(name, out var part))
            throw Unknown.Name(type.Name, name, scope.Named.Keys);
        return type.IsInstanceOfType(part) ? part
            : throw new InvalidDataException($"«{name}» is a {part.GetType().Name}, but {field.DeclaringType!.Name} wants a {type.Name}");
    }
}
