namespace MapRoom.Framework;

/// <summary>No nodes, only services: the menus' and the battles' scenes build on it.</summary>
public sealed class CommonScene : SceneDefinition
{
    public override string Address => ScenePaths.Common;

    public override IEnumerator Build(SceneBuild build)
    {
        build.Installers.Add(new CommonDataInstaller());
        yield break;
    }
}
