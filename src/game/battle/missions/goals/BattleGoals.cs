namespace MapRoom.Missions;

public sealed class BattleGoals : BaseObject, IBattleGoals, IDisposable
{
    private readonly IEndGameTracker _endGameTracker;
    private readonly IActiveSpecialTaskController _specialTask;
    private readonly LazyWindow<IBattleGoalsView> _window;

    public BattleGoals(
        IGuiWidgetLoader guiWidgetLoader, IEndGameTracker endGameTracker, IActiveSpecialTaskController specialTaskController,
        IPlayer userPlayer)
    {
        _endGameTracker = endGameTracker;
        _specialTask = specialTaskController;
        _specialTask.OnTaskActivated += (_, _, _) => OnSpecialTaskAdded?.Invoke();
        _specialTask.OnTaskCompleted += (_, _) => OnSpecialTaskRemoved?.Invoke();
        _specialTask.OnTaskFailed += _ => OnSpecialTaskRemoved?.Invoke();
        _window = new LazyWindow<IBattleGoalsView>(guiWidgetLoader, "prefab/ui/widget/battle_goals",
            view => view.SetUserCountryFlag(userPlayer.country.GetFlag(CountryFlag.Corner)!));
    }

    public event SoundPlayDelegate? OnOpenWidgetSoundPlay;
    public event SpecialTaskAddedBattleGoalsDelegate? OnSpecialTaskAdded;
    public event SpecialTaskRemovedFromBattleGoalsDelegate? OnSpecialTaskRemoved;

    public bool hasActiveSpecialTask => _specialTask.isTaskActivated;

    public void Show() => _window.Use(view =>
    {
        view.SetGoals(
            _endGameTracker.victoryGoalDescription, _endGameTracker.defeatConditionsDescription, _endGameTracker.lostGoalReasonId);
        if (hasActiveSpecialTask)
            view.SetSpecialTaskInfo(_specialTask.fullActiveTaskInfo, _specialTask.turnsLeft, _specialTask.turnsLimit,
                _specialTask.activeTaskReward);
        else
            view.HideSpecialTask();
        view.Show();
        OnOpenWidgetSoundPlay?.Invoke();
    });

    public void Dispose() => _window.Dispose();
}
