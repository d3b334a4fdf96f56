namespace MapRoom.Framework;

public sealed class SplashScene(IAssetsContainer assetsContainer) : SceneDefinition
{
    public override string Address => ScenePaths.Splash;

    public override IEnumerator Build(SceneBuild build)
    {
        var settings = assetsContainer.LoadAssetAsync<SplashSettings>(ScenePaths.Splash);
        yield return settings;
        build.Root.Add(new GameSplashScreen(settings.Demand()));
        settings.Release();
    }
}
