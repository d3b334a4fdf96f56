using MapRoom.Engine.Hosts;

namespace MapRoom.Tests.Kit;

/// <summary>
/// The full game on the headless host: start, wait for a condition, click, assert. Any logged error fails the step that caused it.
/// Myra's state is static, so tests that use it belong to the collection "Screens".
/// </summary>
public sealed class TestedGame : IDisposable
{
    private const float Frame = 1 / 60f;
    private readonly GameRun _run;
    private readonly List<string> _log = [], _errors = [];

    /// <param name="store">What an earlier start has left; nothing by default.</param>
    /// <param name="battle">Starts with this battle and without logos.</param>
    /// <param name="isNewcomer">Without it the profile says that the tutorial is completed.</param>
    public TestedGame(
        Store? store = null, int seed = 1, string? contentPath = null, BattleStart? battle = null, bool isNewcomer = false)
    {
        Log.WriteTo(Keep);
        Store = store ?? new Store();
        if (!isNewcomer)
            Store.SkipTutorial();
        var options = new GameOptions(contentPath ?? Folders.Content, Store, seed, battle: battle, hasSplash: battle == null);
        _run = new GameRun(options, Host, Screen, SoundDevice);
    }

    /// <summary>The game of a player who has accepted the terms, at the main menu.</summary>
    public static TestedGame StartAtMenu(Store? store = null)
    {
        store ??= new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        var game = new TestedGame(store);
        game.WaitForWindow(nameof(MainMenuWidget));
        return game;
    }

    public event Action? FrameBegins;
    public event Action? FramePassed;

    /// <summary>For failure tests: logged errors are collected instead of failing the step.</summary>
    public bool MayFail { get; init; }

    public IReadOnlyList<string> Errors => _errors;

    public IReadOnlyList<string> LogLines => _log;

    public HeadlessHost Host { get; } = new();

    public Screen Screen { get; } = new(1280, 720, device: null);

    public Store Store { get; }

    public FakeSoundDevice SoundDevice { get; } = new();

    public InputService Input => _run.Input;

    /// <summary>The window on top, by its class; null when none is open.</summary>
    public string? TopWindow => Get<IGuiEngine>().topMostWidget?.GetType().Name;

    public bool IsInBattle => !Get<LoadingController>().isLoading && Get<IReadOnlyList<IBattle>>().Count > 0;

    /// <summary>Resolves a service from the last loaded scene or its parents.</summary>
    public T Get<T>() => _run.services.Resolve<T>();

    /// <summary>Advances game time.</summary>
    public void Pass(float seconds)
    {
        for (var left = seconds; left > 0 && Host.ExitCode == null; left -= Frame)
            PassFrame();
    }

    /// <summary>Fails if the condition is not met within the given game time.</summary>
    public void WaitUntil(Func<bool> condition, string what, float seconds = 30)
    {
        for (var left = seconds; !condition(); left -= Frame)
        {
            if (left <= 0 || Host.ExitCode != null)
                throw new TimeoutException($"Timed out after {seconds} s waiting until: {what}. On top: {TopWindow ?? "nothing"}. "
                    + $"Exit code: {Host.ExitCode?.ToString(CultureInfo.InvariantCulture) ?? "none"}");
            PassFrame();
        }
    }

    public void WaitForWindow(string name, float seconds = 30) => WaitUntil(() => TopWindow == name, $"{name} is on top", seconds);

    public void WaitForLoading() => WaitUntil(() => !Get<LoadingController>().isLoading, "the loading has ended");

    /// <summary>Clicks a control like a player, by the class of its window and the names inside: "MainMenuWidget/play".</summary>
    public void Click(string path)
    {
        WaitUntil(() => !this.IsBehindClosingWindow(path), $"the window over {path} has closed", seconds: 1);
        _run.gui.Click(path);
        PassFrame();
    }

    public void Press(Key key)
    {
        Input.Change(key, isDown: true);
        Input.Change(key, isDown: false);
        PassFrame();
        PassFrame();
    }

    public void Dispose() => _run.Dispose();

    private void PassFrame()
    {
        FrameBegins?.Invoke();
        _run.Update(Frame);
        _run.DrawWindows();
        _run.FinishFrame();
        FramePassed?.Invoke();
        lock (_errors)
            if (!MayFail && _errors.Count > 0)
                throw new InvalidOperationException("The game logged an error: " + _errors[0]);
    }

    private void Keep(string line)
    {
        lock (_errors)
        {
            _log.Add(line);
            if (line.StartsWith("ERROR", StringComparison.Ordinal))
                _errors.Add(line);
        }
    }
}
