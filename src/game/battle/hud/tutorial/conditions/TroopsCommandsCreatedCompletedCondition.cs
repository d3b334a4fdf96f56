using MapRoom.Commands;

namespace MapRoom.Hud;

public sealed class TroopsCommandsCreatedCompletedCondition(IBattleCommandsQueue commandsQueue)
    : BaseCompletedCondition(TutorialStepCompletedCondition.TroopsCommandsCreated)
{
    private int _waitingForAmount;

    protected override void Subscribe(ITutorialStep step)
    {
        _waitingForAmount = TutorialScript.Parse<Settings>(step.completeStepConditionSettings).amount - commandsQueue.commandsTotal;
        commandsQueue.OnCommandAdded += CountCommand;
    }

    protected override void Unsubscribe() => commandsQueue.OnCommandAdded -= CountCommand;

    private void CountCommand(IBattleCommand command)
    {
        if (--_waitingForAmount <= 0)
            Satisfy();
    }

    /// <param name="amount">How many pending commands the queue must reach.</param>
    public sealed record Settings(int amount);
}
