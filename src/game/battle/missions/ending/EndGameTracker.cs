using MapRoom.Commands;

namespace MapRoom.Missions;

public sealed class EndGameTracker : AsyncDataInitializer, IEndGameTracker, IBattleProgressChunk
{
    private readonly IPlayersRepository _playersRepository;
    private readonly ITasksUpdateNotifier _missionUpdateNotifier;
    private readonly IBattle _battle;
    private readonly IBattleCommandsQueue _commandsQueue;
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
    public int turnsPlayed => _battle.turnNumber;
    public int? turnsLeft => deadline?.turnsNeeded;
    public int victoryGoalCounterValue => userWonBattle ? 0 : victoryGoal.counter;
    public string victoryGoalCounterType => victoryGoal.counterType;
    public bool userWonBattle { get; private set; }
    public bool userFailedBattle { get; private set; }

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
    });

    /// <summary>Battles stored by some older versions have a number behind the goals, which is not needed.</summary>
    public void RestoreInternalProgressChunkStateFrom(byte[] bytes)
    {
        var reader = SavedState.Read(bytes);
        userWonBattle = reader.ReadBoolean();
        victoryGoal.RestoreInternalStateFrom(reader);
        defeatConditions.RestoreInternalStateFrom(reader);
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
        if (isLost)
            DefeatConditionsPerformed();
        else if (IsUserWonBattle())
            Win();
    }

    /// <summary>A goal that is reached in the turn of the deadline is reached too late.</summary>
    private string? FindLostGoalReason()
    {
        if (victoryGoal.isLost)
            return "missions/ID_GOALS_LOST";
        return victoryGoal.turnsNeeded >= turnsLeft ? "missions/ID_GOALS_LATE" : null;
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
            defeatReason = ((defeatConditions as OrTasksGroup)?.FindPerformed() ?? defeatConditions).shortDescription;
        StopChecks();
        if (userWonBattle)
            TellVictory(gameCanBeContinued: false);
        else
            Failsafe.Raise(OnDefeat, static listener => listener());
    }

    private void TellVictory(bool gameCanBeContinued) => Failsafe.Raise(OnVictory, listener => listener(gameCanBeContinued));

    private void StopChecks()
    {
        victoryGoal.OnTaskStateUpdated -= CheckEndGameConditions;
        defeatConditions.OnTaskStateUpdated -= CheckEndGameConditions;
        _missionUpdateNotifier.OnTasksUpdated -= CheckEndGameConditions;
        foreach (var player in watchedPlayers)
            player.OnDestroyed -= OnPlayerDestroyed;
    }
}
