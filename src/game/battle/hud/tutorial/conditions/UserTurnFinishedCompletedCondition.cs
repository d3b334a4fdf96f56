namespace MapRoom.Hud;

public sealed class UserTurnFinishedCompletedCondition(IPlayersRepository players)
    : BaseCompletedCondition(TutorialStepCompletedCondition.UserTurnFinished)
{
    protected override void Subscribe(ITutorialStep step) => players.userPlayer.OnMovesCompleted += Satisfy;

    protected override void Unsubscribe() => players.userPlayer.OnMovesCompleted -= Satisfy;
}
