using System.Numerics;
using MapRoom.Engine.Logging;
using MapRoom.Engine.Services;

namespace MapRoom.Engine.Scenes;

/// <summary>
/// A scene-graph node with children and components. Space is left-handed: x east, y up, z north. Components are injected, enabled and
/// started only once the node has a parent.
/// </summary>
public sealed class Node
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private bool _isActiveSelf = true;

    /// <summary>A node that is still being built.</summary>
    public Node(Stage stage, string name)
    {
        Stage = stage;
        Name = name;
    }

    public Node(Node parent, string name) : this(parent.Stage, name) => SetParent(parent);

    public Stage Stage { get; }
    public string Name { get; set; }
    public Node? Parent { get; private set; }
    public bool IsDestroyed { get; private set; }

    public Vector3 LocalPosition { get; set; }

    public bool IsActiveSelf => _isActiveSelf;
    public bool IsActive => _isActiveSelf && !IsDestroyed && (Parent?.IsActive ?? true);

    public Vector3 Position
    {
        get => Parent == null ? LocalPosition : LocalPosition + Parent.Position;
        set => LocalPosition = Parent == null ? value : value - Parent.Position;
    }

    /// <summary>The place among the parent's children; beyond the end means last.</summary>
    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
        }
    }

    /// <summary>Whether the components below may be injected as soon as they are there.</summary>
    internal bool IsReady { get; private set; }

    public void SetActive(bool isActive)
    {
        if (_isActiveSelf == isActive)
            return;
        _isActiveSelf = isActive;
        ShareActivity();
    }

    /// <summary>What is put below a destroyed node ends with it.</summary>
    public void SetParent(Node parent)
    {
        Parent?._children.Remove(this);
        Parent = parent;
        parent._children.Add(this);
        if (parent.IsReady && !IsReady)
            MakeReady(Stage.Services);
        else
            ShareActivity();
        if (parent.IsDestroyed)
            Destroy();
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        _components.Add(component);
        component.Create(this);
        if (!IsReady)
            return component;
        component.Inject(Stage.Services);
        component.Enable(IsActive);
        return component;
    }

    /// <summary>The first component of this type on this node, not on its children.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>Components on this node and all below it, depth first.</summary>
    public IEnumerable<T> GetAll<T>(bool alsoInactive = false) where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                yield return found;
        foreach (var child in _children)
            if (alsoInactive || child.IsActiveSelf)
                foreach (var found in child.GetAll<T>(alsoInactive))
                    yield return found;
    }

    /// <summary>Ends the node and everything below it now, last child first.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        while (_children.Count > 0)
            _children[^1].Destroy();
        IsDestroyed = true;
        foreach (var component in _components)
            Failsafe.Run(component.GetType().Name, component.Destroy);
        Parent?._children.Remove(this);
    }

    /// <summary>Injects everything below, then runs the enabled hooks: no hook sees a neighbour without its services.</summary>
    internal void MakeReady(ServiceContainer services)
    {
        Inject(services);
        ShareActivity();
    }

    private void Inject(ServiceContainer services)
    {
        IsReady = true;
        for (var i = 0; i < _components.Count; i++)
            _components[i].Inject(services);
        for (var i = 0; i < _children.Count; i++)
            _children[i].Inject(services);
    }

    private void ShareActivity()
    {
        var isActive = IsActive;
        for (var i = 0; i < _components.Count; i++)
            _components[i].Enable(isActive);
        for (var i = 0; i < _children.Count; i++)
            _children[i].ShareActivity();
    }
}
