using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>The end of a battle does not wait for the next replay, which may never come.</summary>
public abstract class EndingMovieClipProducer(ICinema cinema) : MovieClipProducer
{
    protected void PlayClip(IMovieClip clip)
    {
        var hadPendingClips = cinema.hasPendingClips;
        RegisterClip(clip);
        if (!hadPendingClips)
            cinema.Play(userActionsClips: true, withAnimations: true, AnimationSkip.NotAllowed);
    }
}
