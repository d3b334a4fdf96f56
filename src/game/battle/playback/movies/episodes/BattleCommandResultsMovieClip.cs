namespace MapRoom.Playback;

/// <summary>Plays the episodes of one performed set of commands one after another.</summary>
internal sealed class BattleCommandResultsMovieClip(
    float delayBeforePlayInSeconds, Queue<IMovieClip> episodeClips, int destinationProvinceId)
    : BaseMovieClip(delayBeforePlayInSeconds, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [destinationProvinceId])
{
    private IMovieClip? _currentActiveClip;
    private bool _showMovieClipsAnimations;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        _showMovieClipsAnimations = showAnimations;
        PlayNext(cameraZoomLevel, finishedCallback);
    }

    public override void SkipAnimations()
    {
        _showMovieClipsAnimations = false;
        _currentActiveClip?.SkipAnimations();
    }

    private void PlayNext(MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (episodeClips.TryDequeue(out _currentActiveClip))
            _currentActiveClip.Play(_showMovieClipsAnimations, cameraZoomLevel, () => PlayNext(cameraZoomLevel, finishedCallback));
        else
            finishedCallback?.Invoke();
    }
}
