using MapRoom.Commands;

namespace MapRoom.Missions;

public sealed class EndGameTracker : AsyncDataInitializer, IEndGameTracker, IBattleProgressChunk
{
    private readonly IPlayersRepository _playersRepository;
    private readonly ITasksUpdateNotifier _missionUpdateNotifier;
    private readonly IBattle _battle;
    private readonly IBattleCommandsQueue _commandsQueue;
    private int? _lastCheckedTurn;
    private int? _unplayedTurn;
    private int? _turnsTillDefeat;
    private ITask? _victoryGoal;
    private ITask? _defeatConditions;

    public EndGameTracker(
        IPlayersRepository playersRepository, ITasksUpdateNotifier missionUpdateNotifier, IBattle battle,
        IBattleCommandsQueue commandsQueue)
    {
        _battle = battle;
        _commandsQueue = commandsQueue;
        _playersRepository = playersRepository;
        _missionUpdateNotifier = missionUpdateNotifier;
        missionUpdateNotifier.OnTasksUpdated += CheckEndGameConditions;
    }

    public event VictoryGoalCounterChanged? OnVictoryGoalCounterChanged;
    public event UserWonBattleDelegate? OnVictory;
    public event UserLostBattleDelegate? OnDefeat;
    public event VictorySubtaskCompletedDelegate? OnVictorySubtaskCompleted;

    public string victoryGoalDescription => victoryGoal.GetFullDescription(userWonBattle);
    public string defeatConditionsDescription => defeatConditions.GetFullDescription(isPerformed: false);
    public string? lostGoalReasonId => userWonBattle || userFailedBattle ? null : FindLostGoalReason();
    public string? defeatReason { get; private set; }
    public bool isTimeOver { get; private set; }
    public int? turnsLeft => deadline?.turnsNeeded;
    public int victoryGoalCounterValue => userWonBattle ? 0 : victoryGoal.counter;
    public string victoryGoalCounterType => victoryGoal.counterType;
    public bool userWonBattle { get; private set; }
    public bool userFailedBattle { get; private set; }

    public int turnsPlayed =>
        _turnsTillDefeat ?? (_battle.turnNumber == _unplayedTurn ? _battle.turnNumber - 1 : _battle.turnNumber);

    public string progressChunkId => "victory_cond";

    private ITask victoryGoal => _victoryGoal ?? throw new InvalidOperationException("The mission's goals were read before they were set");
    private ITask defeatConditions =>
        _defeatConditions ?? throw new InvalidOperationException("The mission's goals were read before they were set");

    private HoldOutTask? deadline => defeatConditions as HoldOutTask ?? (defeatConditions as OrTasksGroup)?.deadline;

    private bool isLost => _playersRepository.userPlayer.isDestroyed || defeatConditions.IsConditionPerformed();

    /// <summary>The guerrillas' destruction decides nothing.</summary>
    private IEnumerable<IPlayer> watchedPlayers =>
        Enumerable.Range(0, _playersRepository.playersTotal).Select(_playersRepository.GetPlayerAt);

    public override IEnumerator LoadData()
    {
        foreach (var player in watchedPlayers)
            player.OnDestroyed += OnPlayerDestroyed;
        yield break;
    }

    public void SetGoals(ITask victoryGoal, ITask defeatConditions)
    {
        _victoryGoal = victoryGoal;
        _defeatConditions = defeatConditions;
        victoryGoal.OnTaskStateUpdated += CheckEndGameConditions;
        victoryGoal.OnSubtaskCompleted += () => OnVictorySubtaskCompleted?.Invoke();
        defeatConditions.OnTaskStateUpdated += CheckEndGameConditions;
    }

    public void UpdateVictoryCounter()
    {
        if (!userWonBattle)
            victoryGoal.UpdateCounter();
    }

    public void RepeatVictory()
    {
        if (!userFailedBattle && isLost)
            DefeatConditionsPerformed();
        else
            TellVictory(gameCanBeContinued: !userFailedBattle);
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(userWonBattle);
        victoryGoal.SaveInternalStateTo(writer);
        defeatConditions.SaveInternalStateTo(writer);
        writer.Write(_unplayedTurn ?? 0);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] bytes)
    {
        var reader = SavedState.Read(bytes);
        userWonBattle = reader.ReadBoolean();
        victoryGoal.RestoreInternalStateFrom(reader);
        defeatConditions.RestoreInternalStateFrom(reader);
        _unplayedTurn = reader.BaseStream.Position < reader.BaseStream.Length ? reader.ReadInt32() : null; // older battles end before it
    }

    /// <summary>A country that falls to an order is judged after all orders, so that the fight is shown before what it decides.</summary>
    private void OnPlayerDestroyed(IPlayer player)
    {
        if (!_commandsQueue.isApplying)
            CheckEndGameConditions();
    }

    /// <summary>Defeat comes first: a check that finds both is a defeat.</summary>
    private void CheckEndGameConditions()
    {
        if (_victoryGoal == null || _defeatConditions == null)
            return;
        if (!userWonBattle && _victoryGoal.UpdateCounter())
            OnVictoryGoalCounterChanged?.Invoke();
        var isTurnStart = _battle.turnNumber > _lastCheckedTurn;
        _lastCheckedTurn = _battle.turnNumber;
        if (isLost)
            Decide(DefeatConditionsPerformed, isTurnStart);
        else if (IsUserWonBattle())
            Decide(Win, isTurnStart);
    }

    /// <summary>A goal that is reached in the turn of the deadline is reached too late.</summary>
    private string? FindLostGoalReason()
    {
        if (victoryGoal.isLost)
            return "missions/ID_GOALS_LOST";
        return victoryGoal.turnsNeeded >= turnsLeft ? "missions/ID_GOALS_LATE" : null;
    }

    private void Decide(Action outcome, bool isTurnStart)
    {
        _unplayedTurn = FindUnplayedTurn(isTurnStart);
        outcome();
    }

    /// <summary>What is decided among the others' moves is told in the next turn.</summary>
    private int? FindUnplayedTurn(bool isTurnStart)
    {
        if (isTurnStart)
            return _battle.turnNumber;
        return _battle.currentPlayer == _battle.userPlayer ? null : _battle.turnNumber + 1;
    }

    private bool IsUserWonBattle() => !userWonBattle
        && (victoryGoal.IsConditionPerformed()
            || watchedPlayers.All(player => player.isDestroyed || player == _playersRepository.userPlayer));

    /// <summary>The checks go on: the player may continue, and still lose.</summary>
    private void Win()
    {
        userWonBattle = true;
        TellVictory(gameCanBeContinued: true);
    }

    private void DefeatConditionsPerformed()
    {
        userFailedBattle = true;
        if (defeatConditions.IsConditionPerformed())
            NoteReason((defeatConditions as OrTasksGroup)?.FindPerformed() ?? defeatConditions);
        _turnsTillDefeat = turnsPlayed; // the others' moves may go on into a new turn before the player is told
        StopChecks();
        if (userWonBattle)
            TellVictory(gameCanBeContinued: false);
        else
            Failsafe.Raise(OnDefeat, static listener => listener());
    }

    private void TellVictory(bool gameCanBeContinued) => Failsafe.Raise(OnVictory, listener => listener(gameCanBeContinued));

    private void NoteReason(ITask condition)
    {
        defeatReason = condition.shortDescription;
        isTimeOver = condition is HoldOutTask;
        if (isTimeOver)
            _unplayedTurn = _battle.turnNumber; // also after a restart, which does not know that the turn has only begun
    }

    private void StopChecks()
    {
        victoryGoal.OnTaskStateUpdated -= CheckEndGameConditions;
        defeatConditions.OnTaskStateUpdated -= CheckEndGameConditions;
        _missionUpdateNotifier.OnTasksUpdated -= CheckEndGameConditions;
        foreach (var player in watchedPlayers)
            player.OnDestroyed -= OnPlayerDestroyed;
    }
}
