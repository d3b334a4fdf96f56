using MapRoom.Commands;

namespace MapRoom.Hud;

public sealed class TroopsCommandsAppliedCompletedCondition(IBattleCommandsQueue commandsQueue)
    : BaseCompletedCondition(TutorialStepCompletedCondition.TroopsCommandsApplied)
{
    protected override void Subscribe(ITutorialStep step) => commandsQueue.OnCommandsApplied += Satisfy;

    protected override void Unsubscribe() => commandsQueue.OnCommandsApplied -= Satisfy;
}
