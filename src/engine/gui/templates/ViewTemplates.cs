using System.Reflection;
using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Gui;

/// <summary>
/// The templates of windows and their parts, XML files in the content. Views are looked up by name in the given assemblies.
/// </summary>
public sealed class ViewTemplates(ContentFolder content, params IReadOnlyList<Assembly> homes) : IAssetSource
{
    private readonly Dictionary<string, ControlPart> _parts = [];
    private readonly ViewTypes _types = new(homes);

    public bool Reads(Type type) => type == typeof(Template);

    public object? Read(string address, Type type) => content.Find(address, ".xml") == null ? null : Get(address);

    public Template Get(string address) => new ViewTemplate(address, GetPart(address));

    /// <summary>Cached and thread-safe: the threads that read assets call it, and the main thread.</summary>
    internal ControlPart GetPart(string address)
    {
        lock (_parts)
        {
            if (!_parts.TryGetValue(address, out var part))
                _parts[address] = part = new TemplateReader(this, _types, address).Read(content.Get(address, ".xml"));
            return part;
        }
    }
}
