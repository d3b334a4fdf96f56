namespace MapRoom.Meta;

/// <summary>The menus have windows alone.</summary>
public sealed class MetaScene : SceneDefinition
{
    public override string Address => ScenePaths.Meta;

    public override string? BuildsOn => ScenePaths.Common;

    public override IEnumerator Build(SceneBuild build)
    {
        build.Installers.AddRange(
            [new SceneScopeInstaller(build.Root), new MetaInstaller(), new StartActionsInstaller(), new MetaSoundsInstaller()]);
        yield break;
    }
}
