using MapRoom.Playback;

namespace MapRoom.Missions;

public sealed class VictoryMovieClipProducer(IEndGameTracker endGameTracker, IVictoryController victoryController, ICinema cinema)
    : MovieClipProducer
{
    /// <summary>A restored victory is shown again. It can still turn into a defeat, so the tracker is always subscribed to.</summary>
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
