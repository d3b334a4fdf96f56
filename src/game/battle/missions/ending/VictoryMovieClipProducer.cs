using MapRoom.Playback;

namespace MapRoom.Missions;

public sealed class VictoryMovieClipProducer(IEndGameTracker endGameTracker, IVictoryController victoryController, ICinema cinema) : MovieClipProducer
{
    /// <summary>A restored victory is shown once more; it may still end by a defeat, so the tracker is heard in any case.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        endGameTracker.OnVictory += OnVictory;
        if (endGameTracker.userWonBattle)
            OnVictory(!endGameTracker.userFailedBattle);
        yield break;
    }

    private void OnVictory(bool gameCanBeContinued)
    {
        var hadPendingClips = cinema.hasPendingClips;
        RegisterClip(new VictoryMovieClip(victoryController, gameCanBeContinued));
        if (!hadPendingClips)
            cinema.Play(userActionsClips: true, withAnimations: true, AnimationSkip.NotAllowed);
    }
}
