using MapRoom.Engine.Logging;
using MapRoom.Engine.Routines;
using MapRoom.Engine.Services;
using MapRoom.Engine.Tweens;

namespace MapRoom.Engine.Scenes;

/// <summary>
/// The scene graph and the frame order: starts and updates, routines, tweens, late updates, then (after the host has drawn) the
/// end-of-frame continuations. A host calls <see cref="Update"/> and <see cref="FinishFrame"/>.
/// </summary>
public sealed class Stage
{
    /// <summary>Caps the frame time, so that a stall such as dragging the window does not make the game jump.</summary>
    public const float LongestFrame = 0.1f;

    private readonly List<Component> _starting = [];
    private readonly List<IUpdatable> _updated = [];
    private readonly List<ILateUpdatable> _lateUpdated = [];

    public Stage(ServiceContainer services)
    {
        Services = RootServices = services;
        Root = new Node(this, "root");
        Root.MakeReady(services);
        (Routines, Tweens) = (new RoutineRunner(Guard), new TweenRunner(Guard));
    }

    /// <summary>Every update, routine and tween runs in it.</summary>
    public FrameGuard Guard { get; } = new();

    public Node Root { get; }
    public RoutineRunner Routines { get; }
    public TweenRunner Tweens { get; }

    /// <summary>Game time in seconds since the start.</summary>
    public float Time { get; private set; }

    /// <summary>The duration of this frame in seconds.</summary>
    public float FrameTime { get; private set; }

    /// <summary>The root container.</summary>
    public ServiceContainer RootServices { get; }

    /// <summary>The container of the scene loaded last; objects created in play are injected from it.</summary>
    public ServiceContainer Services { get; internal set; }

    public void Update(float seconds)
    {
        seconds = FrameTime = Math.Min(seconds, LongestFrame);
        Time += seconds;
        StartComponents();
        CallAll(_updated, seconds, static (updated, time) => updated.Update(time));
        Routines.Update(seconds);
        Tweens.Update(seconds);
        CallAll(_lateUpdated, seconds, static (updated, time) => updated.LateUpdate(time));
    }

    public void FinishFrame()
    {
        Routines.FinishFrame();
        _updated.RemoveAll(IsGone);
        _lateUpdated.RemoveAll(IsGone);
    }

    /// <summary>Registers this container's own updatable services for per-frame calls.</summary>
    public void AddServices(ServiceContainer services)
    {
        _updated.AddRange(services.ResolveOwn<IUpdatable>());
        _lateUpdated.AddRange(services.ResolveOwn<ILateUpdatable>());
    }

    public void RemoveServices(ServiceContainer services)
    {
        foreach (var service in services.ResolveOwn<IUpdatable>())
            _updated.Remove(service);
        foreach (var service in services.ResolveOwn<ILateUpdatable>())
            _lateUpdated.Remove(service);
    }

    internal void Register(Component component)
    {
        _starting.Add(component);
        if (component is IUpdatable updatable)
            _updated.Add(updatable);
        if (component is ILateUpdatable lateUpdatable)
            _lateUpdated.Add(lateUpdatable);
    }

    /// <summary>Iterates by index, since a callee may add entries.</summary>
    private void CallAll<T>(List<T> called, float seconds, Action<T, float> call) where T : class
    {
        for (var i = 0; i < called.Count; i++)
            if (IsLive(called[i]))
                Guard.Run(called[i], seconds, call);
    }

    /// <summary>Components of inactive nodes wait for their start until they are active.</summary>
    private void StartComponents()
    {
        for (var i = 0; i < _starting.Count; i++)
            if (_starting[i].IsEnabled)
                Guard.Run(_starting[i], seconds: 0, static (component, _) => component.Start());
        _starting.RemoveAll(static component => component.IsStarted || component.Node.IsDestroyed);
    }

    private static bool IsLive(object updated) => updated is not Component component || component.IsStarted && component.IsEnabled;

    private static bool IsGone(object updated) => updated is Component { Node.IsDestroyed: true };
}
