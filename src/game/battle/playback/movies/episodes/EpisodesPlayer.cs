namespace MapRoom.Playback;

/// <summary>Plays the episodes of a fight one after another.</summary>
internal sealed class EpisodesPlayer(Queue<IMovieClip> episodeClips)
{
    private IMovieClip? _currentActiveClip;
    private bool _showMovieClipsAnimations;

    public void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        _showMovieClipsAnimations = showAnimations;
        PlayNext(cameraZoomLevel, finishedCallback);
    }

    public void SkipAnimations()
    {
        _showMovieClipsAnimations = false;
        _currentActiveClip?.SkipAnimations();
    }

    private void PlayNext(MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (episodeClips.TryDequeue(out _currentActiveClip))
            _currentActiveClip.PlayToEnd(_showMovieClipsAnimations, cameraZoomLevel, () => PlayNext(cameraZoomLevel, finishedCallback));
        else
            finishedCallback?.Invoke();
    }
}
