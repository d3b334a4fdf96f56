namespace MapRoom.World;

/// <summary>The mode in which one campaign is played.</summary>
public sealed class BattleGameRegime(
    IGameRegimeActivator regimeActivator, IAsyncProcessor asyncProcessor, IMusicPlayer audioPlayer,
    BattleRegimeStartActionsChain startActionsChain,
    SceneLoader scenes, IBattleProgressStorage progressStorage)
    : GameRegime(regimeActivator, asyncProcessor, audioPlayer, startActionsChain, scenes)
{
    public const string REGIME_ID = RegimeIds.Battle;

    public override string id => REGIME_ID;

    protected override string regimeScenePath => ScenePaths.Battle(progressStorage.startedBattleMapName);
}
