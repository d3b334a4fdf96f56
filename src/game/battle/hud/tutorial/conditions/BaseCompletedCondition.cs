namespace MapRoom.Hud;

/// <summary>Subscribed only while a step waits, so that an event that ends one step cannot also end the next.</summary>
public abstract class BaseCompletedCondition(TutorialStepCompletedCondition kind) : BaseObject, ITutorialStepCompletedCondition
{
    private TutorialStepCompletedConditionSatisfiedDelegate? _conditionSatisfiedCallback;

    public bool ShouldBeSatisfiedFor(ITutorialStep tutorialStep) => tutorialStep.completeStepCondition == kind;

    public void WaitWhileBeSatisfiedFor(ITutorialStep tutorialStep, TutorialStepCompletedConditionSatisfiedDelegate satisfiedCallback)
    {
        _conditionSatisfiedCallback = satisfiedCallback;
        Subscribe(tutorialStep);
    }

    protected abstract void Subscribe(ITutorialStep step);

    protected abstract void Unsubscribe();

    protected void Satisfy()
    {
        Unsubscribe();
        var callback = _conditionSatisfiedCallback;
        _conditionSatisfiedCallback = null;
        callback?.Invoke();
    }
}
