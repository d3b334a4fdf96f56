using MapRoom.Playback;

namespace MapRoom.Missions;

public sealed class DefeatMovieClipProducer : MovieClipProducer
{
    public DefeatMovieClipProducer(IEndGameTracker endGameTracker, IDefeatController defeatController) =>
        endGameTracker.OnDefeat += () => RegisterClip(new DefeatMovieClip(defeatController));
}
