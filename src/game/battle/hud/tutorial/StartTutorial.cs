using MapRoom.Profile;

namespace MapRoom.Hud;

public sealed class StartTutorial(IBattleProgressStorage storage, IProfile profile) : BaseObject, IStartTutorial
{
    public const string Scenario = "Tutorial";
    private const int France = 34, Mission = 0, NoStartBonus = -1;

    private bool _isPast;

    /// <summary>Stays true: a battle that was lost leaves the store before its last replay, which can be skipped like any other.</summary>
    public bool completed => _isPast |= profile.startTutorialCompleted || isAnotherBattleStored;

    /// <summary>The script fits only its own battle, and whoever fights another one is past it, victory or not.</summary>
    private bool isAnotherBattleStored => storage.hasProgress && storage.startedBattleScenarioId != Scenario;

    public void ConfigureBattleRegime() => storage.SaveBattleConfig("Europe", Scenario, France, Mission, NoStartBonus);
}
