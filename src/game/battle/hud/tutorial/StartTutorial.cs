using MapRoom.Profile;

namespace MapRoom.Hud;

/// <summary>Without a script in the content there is nothing to teach: the game starts with the menus.</summary>
public sealed class StartTutorial(IBattleProgressStorage storage, IProfile profile, ContentFolder content) : BaseObject, IStartTutorial
{
    public const string ScriptAddress = "prefabs/start_battle_tutorial";
    private const string Scenario = "Tutorial";

    public bool completed => !hasScript || profile.startTutorialCompleted || isAnotherBattleStored;

    private bool hasScript => content.Find(ScriptAddress, ".json") != null;

    /// <summary>Whoever fights a battle of their own is past the tutorial, victory or not.</summary>
    private bool isAnotherBattleStored => storage.hasProgress && storage.startedBattleScenarioId != Scenario;

    public void ConfigureBattleRegime() => storage.SaveBattleConfig("Europe", Scenario, 34, 0, -1);
}
