namespace MapRoom.Playback;

/// <summary>Shows what came of one performed set of commands.</summary>
internal sealed class BattleCommandResultsMovieClip(
    float delayBeforePlayInSeconds, Queue<IMovieClip> episodeClips, int destinationProvinceId)
    : BaseMovieClip(delayBeforePlayInSeconds, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [destinationProvinceId])
{
    private readonly EpisodesPlayer _episodes = new(episodeClips);

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback) =>
        _episodes.Play(showAnimations, cameraZoomLevel, finishedCallback);

    public override void SkipAnimations() => _episodes.SkipAnimations();
}
