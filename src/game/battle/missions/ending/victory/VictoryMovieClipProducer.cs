using MapRoom.Playback;

namespace MapRoom.Missions;

public sealed class VictoryMovieClipProducer(IEndGameTracker endGameTracker, IVictoryController victoryController, ICinema cinema)
    : EndingMovieClipProducer(cinema)
{
    /// <summary>A restored victory is shown again. It can still turn into a defeat, so the tracker is always subscribed to.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        endGameTracker.OnVictory += OnVictory;
        if (endGameTracker.userWonBattle)
            endGameTracker.RepeatVictory();
        yield break;
    }

    private void OnVictory(bool gameCanBeContinued) => PlayClip(new VictoryMovieClip(victoryController, gameCanBeContinued));
}
