namespace MapRoom.Missions;

public sealed class BattleGoals : BaseObject, IBattleGoals, IDisposable
{
    private readonly IEndGameTracker _endGameTracker;
    private readonly LazyWindow<IBattleGoalsView> _window;

    public BattleGoals(IGuiWidgetLoader guiWidgetLoader, IEndGameTracker endGameTracker, IPlayer userPlayer)
    {
        _endGameTracker = endGameTracker;
        _window = new LazyWindow<IBattleGoalsView>(guiWidgetLoader, "prefab/ui/widget/battle_goals",
            view => view.SetUserCountryFlag(userPlayer.country.GetFlag(CountryFlag.Corner)!));
    }

    public event SoundPlayDelegate? OnOpenWidgetSoundPlay;

    public void Show() => _window.Use(view =>
    {
        view.SetGoals(_endGameTracker.victoryGoalDescription, _endGameTracker.defeatConditionsDescription);
        view.Show();
        OnOpenWidgetSoundPlay?.Invoke();
    });

    public void Dispose() => _window.Dispose();
}
