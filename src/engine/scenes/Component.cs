using System.Collections;
using MapRoom.Engine.Routines;
using MapRoom.Engine.Services;
using MapRoom.Engine.Tweens;

namespace MapRoom.Engine.Scenes;

/// <summary>
/// Behaviour attached to a node. Its hooks run in this order: created, injected, enabled, start (first frame), disabled, destroyed.
/// For per-frame calls it implements <see cref="IUpdatable"/> or <see cref="ILateUpdatable"/>.
/// </summary>
public abstract class Component
{
    private readonly List<Routine> _routines = [];
    private readonly List<Tween> _tweens = [];
    private bool _isReady;
    private bool _isDestroyed;

    public Node Node { get; private set; } = null!;

    public bool IsEnabled { get; private set; }

    internal bool IsStarted { get; private set; }

    /// <summary>The routine stops when the node is deactivated or destroyed. After that end it never begins.</summary>
    public Routine StartRoutine(IEnumerator body)
    {
        if (_isDestroyed)
            return Routine.Ended;
        _routines.RemoveAll(static routine => routine.IsDone);
        var routine = Node.Stage.Routines.Start(body);
        _routines.Add(routine);
        return routine;
    }

    /// <summary>The tween is killed, without its callback, when the node is destroyed. After that end it never begins.</summary>
    public Tween StartTween(Tween tween)
    {
        _tweens.RemoveAll(static known => known.IsDone);
        if (_isDestroyed)
            tween.Kill();
        else
            _tweens.Add(Node.Stage.Tweens.Start(tween));
        return tween;
    }

    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    protected virtual void OnStarted()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    internal void Create(Node node)
    {
        Node = node;
        OnCreated();
    }

    internal void Inject(ServiceContainer services)
    {
        if (_isReady)
            return;
        _isReady = true;
        services.Inject(this);
        Node.Stage.Register(this);
    }

    internal void Start()
    {
        IsStarted = true;
        OnStarted();
    }

    internal void Enable(bool isEnabled)
    {
        if (IsEnabled == isEnabled || !_isReady)
            return;
        IsEnabled = isEnabled;
        if (isEnabled)
            OnEnabled();
        else
            Disable();
    }

    internal void Destroy()
    {
        _isDestroyed = true;
        foreach (var tween in _tweens)
            tween.Kill();
        Enable(false);
        OnDestroyed();
    }

    private void Disable()
    {
        foreach (var routine in _routines)
            routine.Stop();
        _routines.Clear();
        OnDisabled();
    }
}
