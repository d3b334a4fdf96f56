namespace MapRoom.Framework;

public sealed class CommonDataLoader(IGameRegimeActivator regimeActivator, SceneLoader scenes) : BaseObject, IDataLoader
{
    private const float SceneShare = 0.5f;
    private Scene? _scene;

    public void LoadData(IProgressable progressable, float progressFactor, GameDataLoadedDelegate? loadedCallback)
    {
        scenes.Load(ScenePaths.Common).Completed += scene =>
        {
            _scene = scene;
            progressable.IncreaseProgress(progressFactor * SceneShare);
            regimeActivator.ActivateRegime(progressable, progressFactor * (1 - SceneShare), () => loadedCallback?.Invoke(success: true));
        };
    }

    public void UnloadData(GameDataLoadedDelegate? loadedCallback)
    {
        if (_scene != null)
            scenes.Unload(_scene);
        _scene = null;
        loadedCallback?.Invoke(success: true);
    }
}
