namespace MapRoom.Missions;

public sealed class EndGameTracker : AsyncDataInitializer, IEndGameTracker, IBattleProgressChunk
{
    private readonly IPlayersRepository _playersRepository;
    private readonly ITasksUpdateNotifier _missionUpdateNotifier;
    private ITask? _victoryGoal;
    private ITask? _defeatConditions;

    public EndGameTracker(IPlayersRepository playersRepository, ITasksUpdateNotifier missionUpdateNotifier)
    {
        _playersRepository = playersRepository;
        _missionUpdateNotifier = missionUpdateNotifier;
        missionUpdateNotifier.OnTasksUpdated += CheckEndGameConditions;
    }

    public event VictoryGoalCounterChanged? OnVictoryGoalCounterChanged;
    public event UserWonBattleDelegate? OnVictory;
    public event UserLostBattleDelegate? OnDefeat;
    public event VictorySubtaskCompletedDelegate? OnVictorySubtaskCompleted;

    public string victoryGoalDescription => VictoryGoal.GetFullDescription(userWonBattle);
    public string defeatConditionsDescription => DefeatConditions.GetFullDescription(false);
    public int victoryGoalCounterValue => userWonBattle ? 0 : VictoryGoal.counter;
    public string victoryGoalCounterType => VictoryGoal.counterType;
    public bool userWonBattle { get; private set; }
    public bool userFailedBattle { get; private set; }

    public string progressChunkId => "victory_cond";

    private ITask VictoryGoal => _victoryGoal ?? throw new InvalidOperationException("The mission's goals are asked for before they are set");
    private ITask DefeatConditions => _defeatConditions ?? throw new InvalidOperationException("The mission's goals are asked for before they are set");

    /// <summary>The guerrillas' destruction decides nothing.</summary>
    private IEnumerable<IPlayer> WatchedPlayers => Enumerable.Range(0, _playersRepository.playersTotal).Select(_playersRepository.GetPlayerAt);

    public override IEnumerator LoadData()
    {
        foreach (var player in WatchedPlayers)
            player.OnDestroyed += OnPlayerDestroyed;
        yield break;
    }

    public void SetGoals(ITask victoryGoal, ITask defeatConditions)
    {
        (_victoryGoal, _defeatConditions) = (victoryGoal, defeatConditions);
        victoryGoal.OnTaskStateUpdated += CheckEndGameConditions;
        victoryGoal.OnSubtaskCompleted += () => OnVictorySubtaskCompleted?.Invoke();
        defeatConditions.OnTaskStateUpdated += CheckEndGameConditions;
    }

    public void UpdateVictoryCounter()
    {
        if (!userWonBattle)
            VictoryGoal.UpdateCounter();
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(userWonBattle);
        VictoryGoal.SaveInternalStateTo(writer);
        DefeatConditions.SaveInternalStateTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] bytes)
    {
        var reader = SavedState.Read(bytes);
        userWonBattle = reader.ReadBoolean();
        VictoryGoal.RestoreInternalStateFrom(reader);
        DefeatConditions.RestoreInternalStateFrom(reader);
    }

    private void OnPlayerDestroyed(IPlayer player) => CheckEndGameConditions();

    /// <summary>Defeat comes first: a check that finds both is a defeat.</summary>
    private void CheckEndGameConditions()
    {
        if (_victoryGoal == null || _defeatConditions == null)
            return;
        if (!userWonBattle && _victoryGoal.UpdateCounter())
            OnVictoryGoalCounterChanged?.Invoke();
        if (_playersRepository.userPlayer.isDestroyed || _defeatConditions.IsConditionPerformed())
            DefeatConditionsPerformed();
        else if (IsUserWonBattle())
            Win();
    }

    private bool IsUserWonBattle() => !userWonBattle
        && (VictoryGoal.IsConditionPerformed() || WatchedPlayers.All(player => player.isDestroyed || player == _playersRepository.userPlayer));

    /// <summary>The checks go on: the player may continue, and still lose.</summary>
    private void Win()
    {
        userWonBattle = true;
        OnVictory?.Invoke(true);
    }

    private void DefeatConditionsPerformed()
    {
        userFailedBattle = true;
        StopChecks();
        if (userWonBattle)
            OnVictory?.Invoke(false);
        else
            OnDefeat?.Invoke();
    }

    private void StopChecks()
    {
        VictoryGoal.OnTaskStateUpdated -= CheckEndGameConditions;
        DefeatConditions.OnTaskStateUpdated -= CheckEndGameConditions;
        _missionUpdateNotifier.OnTasksUpdated -= CheckEndGameConditions;
        foreach (var player in WatchedPlayers)
            player.OnDestroyed -= OnPlayerDestroyed;
    }
}
