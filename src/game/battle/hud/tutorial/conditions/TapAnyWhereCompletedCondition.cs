namespace MapRoom.Hud;

public sealed class TapAnyWhereCompletedCondition(ITutorialStepActivator tutorialStepActivator)
    : BaseCompletedCondition(TutorialStepCompletedCondition.TapAnyWhere)
{
    protected override void Subscribe(ITutorialStep step) => tutorialStepActivator.OnTapAnyWherePerformed += Satisfy;

    protected override void Unsubscribe() => tutorialStepActivator.OnTapAnyWherePerformed -= Satisfy;
}
