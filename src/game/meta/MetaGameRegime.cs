namespace MapRoom.Meta;

/// <summary>The menus.</summary>
public sealed class MetaGameRegime(
    IGameRegimeActivator regimeActivator, IAsyncProcessor asyncProcessor, IMusicPlayer audioPlayer,
    MetaRegimeStartActionsChain startActionsChain, SceneLoader scenes)
    : GameRegime(regimeActivator, asyncProcessor, audioPlayer, startActionsChain, scenes)
{
    public const string REGIME_ID = RegimeIds.Meta;

    public override string id => REGIME_ID;

    protected override string regimeScenePath => ScenePaths.Meta;
}
