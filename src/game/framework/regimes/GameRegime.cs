namespace MapRoom.Framework;

/// <summary>Base of the two regimes: loads its scene, activates it, and ends it again.</summary>
public abstract class GameRegime(
    IGameRegimeActivator regimeActivator, IAsyncProcessor asyncProcessor, IMusicPlayer audioPlayer,
    IGameRegimeStartActionsChain startActionsChain, SceneLoader scenes)
    : BaseObject, IGameRegime
{
    private const float MusicFadeTime = 0.5f;
    private const float SceneShare = 0.5f;
    private Scene? _scene;

    public abstract string id { get; }

    /// <summary>The address of the regime's scene.</summary>
    protected abstract string regimeScenePath { get; }

    public void Start(IProgressable progressable, float progressFactor, GameRegimeDataLoadedDelegate? startedCallback)
    {
        var load = scenes.Load(regimeScenePath);
        asyncProcessor.StartRoutine(ShowProgress(load, progressable, progressFactor * SceneShare));
        load.Completed += scene =>
        {
            _scene = scene;
            regimeActivator.ActivateRegime(progressable, progressFactor * (1 - SceneShare), () => startedCallback?.Invoke(success: true));
        };
    }

    /// <summary>While the music fades, the computers must not play on: the player could lose a battle that he has left.</summary>
    public void End(GameRegimeDataUnloadedDelegate? finishedCallback)
    {
        if (_scene != null)
            scenes.Halt(_scene);
        audioPlayer.FadeOutPlaylist(MusicFadeTime, Unload);

        void Unload()
        {
            if (_scene != null)
                scenes.Unload(_scene);
            _scene = null;
            finishedCallback?.Invoke();
        }
    }

    public void DoPostLoadingActions() => startActionsChain.RunActions();

    private static IEnumerator ShowProgress(SceneLoad load, IProgressable progressable, float share)
    {
        var shown = 0f;
        while (shown < 1)
        {
            var fraction = load.Progress;
            progressable.IncreaseProgress(share * (fraction - shown));
            shown = fraction;
            yield return null;
        }
    }
}
