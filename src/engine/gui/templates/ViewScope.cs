using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Gui;

/// <summary>The node of a view that is being built, and its controls, views and inner templates by name.</summary>
internal sealed class ViewScope(Node node)
{
    public Node Node => node;

    public Dictionary<string, object> Named { get; } = [];

    public void Name(string? name, object part)
    {
        if (name != null && !Named.TryAdd(name, part))
            throw new InvalidDataException($"two parts are called «{name}»");
    }
}
