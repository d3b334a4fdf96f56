using MapRoom.Playback;

namespace MapRoom.Missions;

public sealed class DefeatMovieClipProducer : EndingMovieClipProducer
{
    public DefeatMovieClipProducer(IEndGameTracker endGameTracker, IDefeatController defeatController, ICinema cinema) : base(cinema) =>
        endGameTracker.OnDefeat += () => PlayClip(new DefeatMovieClip(defeatController));
}
