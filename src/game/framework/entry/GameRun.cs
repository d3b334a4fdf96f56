using System.Diagnostics;
using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>The whole game, run frame by frame by a host or a test.</summary>
public sealed class GameRun : IGameRun
{
    /// <summary>The loading budget of one frame; the progress bar still moves.</summary>
    private static readonly TimeSpan LoadingTime = TimeSpan.FromMilliseconds(25);

    private readonly ServiceContainer _services = new();
    private readonly Stage _stage;
    private readonly Store _store;
    private readonly AssetLibrary _assets;
    private readonly LoadingController? _loading;

    public GameRun(GameOptions options, IHost host, Screen screen, ISoundDevice sounds)
    {
        var seed = options.seed ?? Environment.TickCount;
        Log.Line($"Seed {seed}");
        _store = options.store;
        new EngineInstaller(options, host, screen, sounds, seed).Install(_services);
        _stage = new Stage(_services);
        _services.BindInstance(_stage);
        _services.BindInstance(new SceneLoader(_stage, () => _services.Resolve<IReadOnlyList<SceneDefinition>>()));
        var entryPoint = new GameEntryPoint(_stage, options, seed);
        entryPoint.Install(_services);
        _services.CreateEagerServices();
        _stage.AddServices(_services);
        entryPoint.Start();
        _assets = _services.Resolve<AssetLibrary>();
        _loading = host.HasOwnTime ? null : _services.Resolve<LoadingController>();
        Input = _services.Resolve<InputService>();
        gui = _services.Resolve<GuiScreen>();
    }

    public InputService Input { get; }

    public GuiScreen gui { get; }

    /// <summary>The container of the scene loaded last.</summary>
    public ServiceContainer services => _stage.Services;

    public void Update(float seconds)
    {
        Input.BeginFrame(seconds);
        gui.FollowMouse();
        _stage.Update(seconds);
        if (_loading is { isLoading: true })
            LoadOn();
    }

    public void DrawWindows() => gui.Draw();

    public void FinishFrame()
    {
        _stage.FinishFrame();
        _store.Flush();
    }

    /// <summary>Saves first, so that an exception during shutdown cannot lose the player's progress.</summary>
    public void Dispose()
    {
        _store.Close();
        _services.Resolve<SceneLoader>().UnloadAll();
        _services.Dispose();
        _store.Close();
    }

    /// <summary>Each load would otherwise cost a frame, and a battle has more than a hundred of them.</summary>
    private void LoadOn()
    {
        var start = Stopwatch.GetTimestamp();
        while (_assets.WaitForLoad(LoadingTime - Stopwatch.GetElapsedTime(start)))
        {
            _assets.Update(0);
            _stage.Routines.Update(0);
        }
    }
}
