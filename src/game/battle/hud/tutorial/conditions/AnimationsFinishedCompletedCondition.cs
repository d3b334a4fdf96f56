using MapRoom.Playback;

namespace MapRoom.Hud;

public sealed class AnimationsFinishedCompletedCondition(ICinema cinema)
    : BaseCompletedCondition(TutorialStepCompletedCondition.AnimationsCompleted)
{
    protected override void Subscribe(ITutorialStep step) => cinema.OnMoviesFinished += Satisfy;

    protected override void Unsubscribe() => cinema.OnMoviesFinished -= Satisfy;
}
