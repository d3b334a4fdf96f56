using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Assets;

/// <summary>What nodes with components are made from, loaded by its address. The copy is injected, enabled and ready when it comes back.</summary>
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
