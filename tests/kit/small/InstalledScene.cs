namespace MapRoom.Tests.Kit;

/// <summary>A scene of services alone.</summary>
public sealed class InstalledScene(string address, string? buildsOn, IEnumerable<IInstaller> installers) : SceneDefinition
{
    public override string Address => address;

    public override string? BuildsOn => buildsOn;

    public override IEnumerator Build(SceneBuild build)
    {
        build.Installers.AddRange(installers);
        yield break;
    }
}
