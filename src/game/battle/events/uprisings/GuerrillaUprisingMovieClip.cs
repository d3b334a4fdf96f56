using MapRoom.Playback;

namespace MapRoom.Events;

/// <summary>Takes the camera to the uprisings, then lets them fight.</summary>
internal sealed class GuerrillaUprisingMovieClip(
    IGuerrillaUpsiringCommandApplicator guerrillaCommandApplicator, IReadOnlyList<IBattleCommandMovieEpisode> episodes)
    : BaseMovieClip(
        delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations, requireUserInput: false,
        lockUserInput: guerrillaCommandApplicator.pendingProvinces.Count > 0, eventProvinces: null)
{
    private EpisodesPlayer? _fights;

    public override IReadOnlyList<int>? eventProvinces =>
        guerrillaCommandApplicator.pendingProvinces is { Count: > 0 } provinces ? provinces : null;

    /// <summary>Also for a player who has skipped the replay: the province may be his own.</summary>
    public override bool IsAsynchronous(bool animationsShouldBeShow) =>
        eventProvinces != null || base.IsAsynchronous(animationsShouldBeShow);

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        var clips = guerrillaCommandApplicator.ApplyPendingCommands()
            .SelectMany(result => episodes.SelectMany(episode => episode.GetEpisodeMovieClip(result)));
        _fights = new EpisodesPlayer(new Queue<IMovieClip>(clips));
        _fights.Play(showAnimations: true, cameraZoomLevel, finishedCallback);
    }

    public override void SkipAnimations() => _fights?.SkipAnimations();
}
