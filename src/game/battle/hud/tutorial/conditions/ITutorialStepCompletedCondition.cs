namespace MapRoom.Hud;

public delegate void TutorialStepCompletedConditionSatisfiedDelegate();

public interface ITutorialStepCompletedCondition
{
    bool ShouldBeSatisfiedFor(ITutorialStep tutorialStep);

    /// <summary>Calls back once, when the condition is met.</summary>
    void WaitWhileBeSatisfiedFor(ITutorialStep tutorialStep, TutorialStepCompletedConditionSatisfiedDelegate satisfiedCallback);
}
