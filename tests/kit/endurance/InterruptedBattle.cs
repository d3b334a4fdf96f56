namespace MapRoom.Tests.Kit;

/// <summary>
/// A battle that the computer and random input play in turns, and that is cut off at random frames. After each restart every
/// chunk must have the stored bytes.
/// </summary>
public sealed class InterruptedBattle : IDisposable
{
    private const float Frame = 1 / 60f;
    private const int MostRounds = 8, MostSteps = 250, MostFrames = 40;

    private readonly ScriptedRandom _dice;
    private readonly RandomInput _input;
    private readonly Shortcuts _shortcuts;
    private readonly Store _store = new();
    private readonly BattleStart _mission;
    private TestedGame _game;
    private RestoreWatch _restore = null!;

    public InterruptedBattle(int seed)
    {
        _dice = new ScriptedRandom(seed);
        _input = new RandomInput(_dice);
        _shortcuts = new Shortcuts(_dice);
        _mission = AllMissions.Choose(seed);
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        _game = Start(_mission);
    }

    private bool GoesOn => _game.Host.ExitCode == null && _game.IsInBattle && !_game.Get<IEndGameTracker>().userFailedBattle;

    /// <summary>Returns what was restored. A battle that was lost or left begins anew.</summary>
    public StoredBattle PlayAndRestart()
    {
        while (true)
        {
            Play();
            _game.Dispose();
            var stored = StoredBattle.In(_store);
            _game = Start(stored == null ? _mission : null);
            if (stored == null)
                continue;
            _restore.AssertSameAs(stored);
            BattleInvariants.Check(_game.Get<ServiceContainer>());
            return stored;
        }
    }

    public void Dispose() => _game.Dispose();

    private TestedGame Start(BattleStart? battle)
    {
        var game = new TestedGame(_store, seed: _dice.Between(0, int.MaxValue), battle: battle);
        _restore = new RestoreWatch(game);
        game.WaitForLoading();
        return game;
    }

    private void Play()
    {
        if (_dice.Between(0, 3) > 0)
            PlayRounds();
        else
            PlayByChance();
        _game.Pass(_dice.Between(0, MostFrames) * Frame);
    }

    /// <summary>Half the time it stops while the computer players think.</summary>
    private void PlayRounds()
    {
        var war = new ComputerWar(_game);
        for (var left = _dice.Between(1, MostRounds); left > 0 && GoesOn; left--)
            war.PlayRound();
        if (GoesOn)
            new BusyUser(_game, _dice).Act();
        _game.Pass(Frame);
        if (_dice.boolean && GoesOn)
            war.Battle.userPlayer.FinishMoves();
    }

    private void PlayByChance()
    {
        for (var left = _dice.Between(1, MostSteps); left > 0 && GoesOn; left--)
        {
            if (_game.TopWindow == nameof(PauseWidget)) // it would soon leave the battle
                _game.Press(Key.Escape);
            else if (!_shortcuts.TryAct(_game))
                _input.Act(_game);
            _game.Pass(5 * Frame);
        }
    }
}
