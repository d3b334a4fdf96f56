namespace MapRoom.Playback;

/// <summary>A run of the playback has found the queue empty.</summary>
public delegate void CommandsMoviesFinishedDelegate();

/// <summary>Queues the clips of everything that happened and plays them in order on request.</summary>
public interface ICinema
{
    event CommandsMoviesFinishedDelegate OnMoviesFinished;

    /// <summary>Between playbacks, clips that only wait for the next one do not count.</summary>
    bool hasPendingClips { get; }

    void Play(bool userActionsClips, bool withAnimations, AnimationSkip skipAnimationsWay);

    void AddClip(IMovieClip clip);
}
