/*
 * Drives a game with random input for a number of steps and checks coins and battle invariants on
 * the way. The constructor first prepares the store for the chosen kind of start and then starts
 * the game; Play repeats TakeStep, which acts, lets time pass, audits the coins and restarts a
 * game that has quit. The store and the dice outlive each game, while the game and its ledger are
 * replaced together.
 */
namespace MapRoom.Tests.Kit;

/// <summary>
/// Plays with mouse and keys at random. It clicks whatever a player could reach, so it covers every new window by itself. A game
/// that it quits is started again from its store.
/// </summary>
public sealed class Monkey : IDisposable
{
    private const float Frame = 1 / 60f, LongestLock = 180;
    private const int StepsBetweenRests = 25;

    private readonly ScriptedRandom _dice;
    private readonly RandomInput _input;
    private readonly Shortcuts _shortcuts;
    private readonly Store _store = new();
    private readonly Action<TestedGame>? _watch;
    private string? _cloudPath;
    private TestedGame _game = null!;
    private CoinLedger _ledger = null!;

    /// <param name="watch">Gets each game as it starts.</param>
    public Monkey(int seed, MonkeyStart start, Action<TestedGame>? watch = null)
    {
        _dice = new ScriptedRandom(seed);
        _input = new RandomInput(_dice);
        _shortcuts = new Shortcuts(_dice);
        _watch = watch;
        Install(start);
        Start(start == MonkeyStart.Battle ? AllMissions.Choose(seed) : null);
    }

    /// <summary>How often each window came to the top.</summary>
    public SortedDictionary<string, int> Windows { get; } = new(StringComparer.Ordinal);

    /// <summary>
    /// Tells whether input can have an effect: some reachable control takes the keyboard focus, or
    /// a battle shows the tutorial's text.
    /// </summary>
    private bool CanPlayerAct => ControlPath.FindReachable(_game.Get<GuiScreen>().Root).Any(plate => plate.AcceptsKeyboardFocus)
        || (_game.IsInBattle && _game.IsShown(TutorialDriver.Popup));

    public void Play(int steps)
    {
        for (var step = 1; step <= steps; step++)
        {
            try
            {
                // Steps 25, 50 and so on rest, so a run of fewer than 25 steps never does.
                TakeStep(rests: step % StepsBetweenRests == 0);
            }
            catch (Exception error)
            {
                throw new InvalidOperationException($"Step {step}, after: {string.Join(" | ", _game.LogLines.TakeLast(12))}", error);
            }
        }
    }

    public void Dispose()
    {
        _game.Dispose();
        if (_cloudPath != null)
            Directory.Delete(_cloudPath, recursive: true);
    }

    private void Install(MonkeyStart start)
    {
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, start != MonkeyStart.FirstStart);
        if (start is MonkeyStart.Reinstallation or MonkeyStart.SecondComputer)
            FillCloud();
        if (start is not (MonkeyStart.Reinstallation or MonkeyStart.FirstStart))
            _store.SkipTutorial();
        if (start == MonkeyStart.SecondComputer)
            ReachBackupOffer();
    }

    private void ReachBackupOffer()
    {
        _store.Set(ContinueReinstalledGameRequest.AnsweredKey, true);
        // The object is dropped at once: what counts is what it leaves in the store, a local
        // profile that differs from the one in the cloud.
        _ = new UserProfile(new LocalDisk(_store)) { userLevel = 3, goldTotal = 5 };
    }

    private void FillCloud()
    {
        _cloudPath = Folders.NewTemporary();
        var cloud = new CloudFolder(_cloudPath);
        // Built on a store of its own, so that this profile reaches the game's store only through
        // the cloud.
        var profile = new UserProfile(new LocalDisk(new Store())) { startTutorialCompleted = true, userLevel = 5, goldTotal = 500 };
        cloud.WriteSave(profile.ToBinary(), lastUploadHash: "");
        CloudFolder.Remember(_store, _cloudPath);
    }

    private void Start(BattleStart? battle)
    {
        // Always a newcomer here, because otherwise TestedGame would mark the tutorial as
        // completed and undo what Install has chosen.
        _game = new TestedGame(_store, seed: _dice.Between(0, int.MaxValue), battle: battle, isNewcomer: true);
        // Subscribed before the wait, so that windows shown during the start are counted too.
        _game.Get<IGuiEngine>().OnTopMostWidgetChanged += CountWindow;
        _watch?.Invoke(_game);
        _game.WaitUntil(GetThroughStart, "the game has started");
        _ledger = new CoinLedger(_game);
    }

    /// <summary>The terms and the cloud's offer wait for an answer before the loading ends.</summary>
    private bool GetThroughStart()
    {
        // A condition with a side effect: WaitUntil calls it before each frame, so random input
        // continues until the question is answered. That input may also quit the game, which is
        // why an exit code ends the wait as well.
        if (_game.TopWindow is not (null or nameof(LoadingWidget)) && _game.Get<LoadingController>().isLoading)
            _input.Act(_game);
        return !_game.Get<LoadingController>().isLoading || _game.Host.ExitCode != null;
    }

    private void CountWindow()
    {
        if (_game.TopWindow is { } window)
            Windows[window] = Windows.GetValueOrDefault(window) + 1;
    }

    private void TakeStep(bool rests)
    {
        if (!_shortcuts.TryAct(_game))
            _input.Act(_game);
        // Between 1 and 13 frames' worth of time.
        _game.Pass(_dice.Between(1, 14) * Frame);
        if (rests && _game.Host.ExitCode == null)
            Rest();
        // Must come before the restart, since the ledger reads from the game that is about to be
        // disposed.
        _ledger.Check();
        _ledger.TopUp();
        if (_game.Host.ExitCode is not { } exitCode)
            return;
        Assert.Equal(0, exitCode);
        _game.Dispose();
        Start(battle: null);
    }

    private void Rest()
    {
        // Lets go of the button first, so that a press still held does not last through the wait.
        _game.Input.Change(MouseButton.Left, isDown: false, _game.Input.MousePosition);
        _game.WaitUntil(() => _game.Host.ExitCode != null || CanPlayerAct, "the locks open", LongestLock);
        if (_game.IsInBattle)
            BattleInvariants.Check(_game.Get<ServiceContainer>());
    }
}
