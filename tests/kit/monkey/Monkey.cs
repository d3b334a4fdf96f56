namespace MapRoom.Tests.Kit;

/// <summary>
/// Plays with mouse and keys at random. It knows no window by name: it clicks whatever a player could reach, so it covers
/// every new window by itself. A game that it quits is started again from its store.
/// </summary>
public sealed class Monkey : IDisposable
{
    private const float Frame = 1 / 60f, LongestLock = 180;
    private const int StepsBetweenRests = 25;

    private readonly ScriptedRandom _dice;
    private readonly RandomInput _input;
    private readonly Store _store = new();
    private TestedGame _game = null!;
    private CoinLedger _ledger = null!;

    /// <param name="battle">Where it begins; at the main menu by default.</param>
    public Monkey(int seed, BattleStart? battle = null)
    {
        _dice = new ScriptedRandom(seed);
        _input = new RandomInput(_dice);
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        Start(battle);
    }

    /// <summary>How many steps met each window on top.</summary>
    public SortedDictionary<string, int> Windows { get; } = new(StringComparer.Ordinal);

    private IEnumerable<Plate> Reachable => ControlPath.FindReachable(_game.Get<GuiScreen>().Root);

    public void Play(int steps)
    {
        for (var step = 1; step <= steps; step++)
        {
            try
            {
                TakeStep(rests: step % StepsBetweenRests == 0);
            }
            catch (Exception error)
            {
                throw new InvalidOperationException($"Step {step}, after: {string.Join(" | ", _game.LogLines.TakeLast(12))}", error);
            }
        }
    }

    public void Dispose() => _game.Dispose();

    private void Start(BattleStart? battle)
    {
        _game = new TestedGame(_store, seed: _dice.Between(0, int.MaxValue), battle: battle);
        _game.WaitUntil(() => !_game.Get<LoadingController>().isLoading, "the game has started");
        _ledger = new CoinLedger(_game);
    }

    private void TakeStep(bool rests)
    {
        var window = _game.TopWindow ?? "none";
        Windows[window] = Windows.GetValueOrDefault(window) + 1;
        _input.Act(_game);
        _game.Pass(_dice.Between(1, 14) * Frame);
        if (rests && _game.Host.ExitCode == null)
            Rest();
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
        _game.Input.Change(MouseButton.Left, isDown: false, _game.Input.MousePosition);
        _game.WaitUntil(() => _game.Host.ExitCode != null || Reachable.Any(plate => plate.AcceptsKeyboardFocus), "the locks open", LongestLock);
    }
}
