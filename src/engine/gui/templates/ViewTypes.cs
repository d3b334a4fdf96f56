using System.Reflection;
using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Gui;

/// <summary>The classes that a template may name: "SomeWindow", or with the namespace where two have the same name.</summary>
internal sealed class ViewTypes
{
    private readonly Dictionary<string, Type> _types = [];

    public ViewTypes(IReadOnlyList<Assembly> homes)
    {
        var types = homes.SelectMany(static home => home.GetTypes())
            .Where(static type => type.IsSubclassOf(typeof(View)) && !type.IsAbstract);
        foreach (var group in types.GroupBy(static type => type.Name))
            foreach (var type in group)
                _types[group.Count() == 1 ? type.Name : type.FullName!] = type;
    }

    public Type Get(string name) => _types.GetValueOrDefault(name) ?? throw Unknown.Name("view", name, _types.Keys);
}
