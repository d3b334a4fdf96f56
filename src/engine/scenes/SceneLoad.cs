namespace MapRoom.Engine.Scenes;

/// <summary>The loading of one scene.</summary>
public sealed class SceneLoad(SceneBuild build)
{
    /// <summary>Raised after the scene's eager services exist.</summary>
    public event Action<Scene>? Completed;

    public float Progress => Scene != null ? 1 : build.Progress;

    public Scene? Scene { get; private set; }

    internal void Complete(Scene scene)
    {
        Scene = scene;
        Completed?.Invoke(scene);
    }
}
