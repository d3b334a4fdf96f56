namespace MapRoom.Playback;

/// <summary>Decides for each new clip whether the user may see it, and queues it in the sequence.</summary>
public sealed class Cinema(IPendingMovieClipsSequence pendingMovieClips, IProvinceInfoAccessProvider provinceInfoAccessProvider)
    : BaseObject, ICinema
{
    public event CommandsMoviesFinishedDelegate? OnMoviesFinished;

    public bool hasPendingClips => pendingMovieClips.hasPendingClips;

    public void Play(bool userActionsClips, bool withAnimations, AnimationSkip skipAnimationsWay) =>
        pendingMovieClips.ShowAnimations(userActionsClips, withAnimations, skipAnimationsWay, Finish);

    public void AddClip(IMovieClip clip) => pendingMovieClips.AddMovieClip(
        new PendingMovieClip(clip, provinceInfoAccessProvider.UserCanWatchBattleCommandResults(clip.eventProvinces)));

    private void Finish()
    {
        Log.Line("Replay ends");
        Failsafe.Raise(OnMoviesFinished, static listener => listener());
    }
}
