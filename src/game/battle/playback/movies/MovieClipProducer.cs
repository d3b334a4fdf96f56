namespace MapRoom.Playback;

/// <summary>Base of the services that turn events of the battle into clips. Clips made before the battle has loaded are dropped.</summary>
public abstract class MovieClipProducer : AsyncDataInitializer<MovieClipsProvider, IBattleWorldCreator>, IMovieClipProducer
{
    public event MovieClipCreatedDelegate? OnMovieClipCreated;

    public override IEnumerator LoadData(MovieClipsProvider provider, IBattleWorldCreator battleWorldCreator)
    {
        provider.AddMovieClipProducer(this);
        yield return DoCustomInitialization(battleWorldCreator);
    }

    /// <summary>For producers that load assets or subscribe late.</summary>
    protected virtual IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        yield break;
    }

    protected void RegisterClip(IMovieClip clip) => OnMovieClipCreated?.Invoke(clip);
}
