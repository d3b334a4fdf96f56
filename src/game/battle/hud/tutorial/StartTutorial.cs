using MapRoom.Profile;

namespace MapRoom.Hud;

public sealed class StartTutorial(IBattleProgressStorage storage, IProfile profile) : BaseObject, IStartTutorial
{
    public const string Scenario = "Tutorial";
    private const int France = 34, Mission = 0, NoStartBonus = -1;

    public bool completed => profile.startTutorialCompleted || isAnotherBattleStored;

    /// <summary>The script fits only its own battle, and whoever fights another one is past it, victory or not.</summary>
    private bool isAnotherBattleStored => storage.hasProgress && storage.startedBattleScenarioId != Scenario;

    public void ConfigureBattleRegime() => storage.SaveBattleConfig("Europe", Scenario, France, Mission, NoStartBonus);
}
