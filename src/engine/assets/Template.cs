using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Assets;

/// <summary>A factory for a node with components, loaded by address. Instances come back injected and enabled.</summary>
public abstract class Template(string address)
{
    public string Address => address;

    /// <summary>The class of the component on the copy's root.</summary>
    public abstract Type ComponentType { get; }

    /// <summary>Makes a copy as the last child of a node and returns the component on its root.</summary>
    public abstract Component Create(Node parent);

    public T Create<T>(Node parent) where T : class => Create(parent) as T
        ?? throw new InvalidDataException($"{Address} is a {ComponentType.Name}, not a {typeof(T).Name}");
}
