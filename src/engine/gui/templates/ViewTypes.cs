using System.Reflection;
using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Gui;

/// <summary>The classes that a template may name.</summary>
internal sealed class ViewTypes(IReadOnlyList<Assembly> homes)
{
    private readonly Dictionary<string, Type> _types = homes.SelectMany(static home => home.GetTypes())
        .Where(static type => type.IsSubclassOf(typeof(View)) && !type.IsAbstract)
        .ToDictionary(static type => type.Name);

    public Type Get(string name) => _types.GetValueOrDefault(name) ?? throw Unknown.Name("view", name, _types.Keys);
}
