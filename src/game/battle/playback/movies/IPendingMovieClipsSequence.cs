namespace MapRoom.Playback;

public interface IPendingMovieClipsSequence
{
    bool hasPendingClips { get; }

    void AddMovieClip(PendingMovieClip clip);

    void SkipAnimations();

    void ShowAnimations(
        bool userActionsClips, bool withAnimations, AnimationSkip skipAnimationWay, CommandsMoviesFinishedDelegate? finishedCallback);
}
