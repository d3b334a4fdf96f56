using MapRoom.Engine.Routines;
using MapRoom.Engine.Services;
using MapRoom.Engine.Tweens;

namespace MapRoom.Engine.Scenes;

/// <summary>
/// Everything that lives, and the order of a frame: starts and updates, routines, tweens, late updates, then (after the
/// host has drawn) the end-of-frame continuations. A host calls <see cref="Update"/> and <see cref="FinishFrame"/>.
/// </summary>
public sealed class Stage
{
    /// <summary>A frame is never longer, whatever held it up: a dragged window must not make the game jump.</summary>
    public const float LongestFrame = 0.1f;

    private readonly List<Component> _starting = [];
    private readonly List<IUpdatable> _updated = [];
    private readonly List<ILateUpdatable> _lateUpdated = [];

    public Stage(ServiceContainer services)
    {
        Services = RootServices = services;
        Root = new Node(this, "root");
        Root.MakeReady(services);
    }

    public Node Root { get; }
    public RoutineRunner Routines { get; } = new();
    public TweenRunner Tweens { get; } = new();

    /// <summary>Game time in seconds since the start.</summary>
    public float Time { get; private set; }

    /// <summary>The services of the whole run.</summary>
    public ServiceContainer RootServices { get; }

    /// <summary>The services of the scene loaded last; what is created in play is injected from them.</summary>
    public ServiceContainer Services { get; internal set; }

    public void Update(float seconds)
    {
        seconds = Math.Min(seconds, LongestFrame);
        Time += seconds;
        StartComponents();
        for (var i = 0; i < _updated.Count; i++)
            if (IsLive(_updated[i]))
                _updated[i].Update(seconds);
        Routines.Update(seconds);
        Tweens.Update(seconds);
        for (var i = 0; i < _lateUpdated.Count; i++)
            if (IsLive(_lateUpdated[i]))
                _lateUpdated[i].LateUpdate(seconds);
    }

    public void FinishFrame()
    {
        Routines.FinishFrame();
        _updated.RemoveAll(IsGone);
        _lateUpdated.RemoveAll(IsGone);
    }

    /// <summary>Lets a service take part in every frame until it is removed.</summary>
    internal void Add(IUpdatable service) => _updated.Add(service);

    internal void Add(ILateUpdatable service) => _lateUpdated.Add(service);

    internal void Remove(IUpdatable service) => _updated.Remove(service);

    internal void Remove(ILateUpdatable service) => _lateUpdated.Remove(service);

    internal void Register(Component component)
    {
        _starting.Add(component);
        if (component is IUpdatable updatable)
            _updated.Add(updatable);
        if (component is ILateUpdatable lateUpdatable)
            _lateUpdated.Add(lateUpdatable);
    }

    /// <summary>Components of inactive nodes wait for their start until they are active.</summary>
    private void StartComponents()
    {
        for (var i = 0; i < _starting.Count; i++)
            if (_starting[i].IsEnabled)
                _starting[i].Start();
        _starting.RemoveAll(static component => component.IsStarted || component.Node.IsDestroyed);
    }

    private static bool IsLive(object updated) => updated is not Component component || component.IsStarted && component.IsEnabled;

    private static bool IsGone(object updated) => updated is Component { Node.IsDestroyed: true };
}
