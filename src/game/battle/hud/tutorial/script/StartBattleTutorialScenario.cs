namespace MapRoom.Hud;

public sealed class StartBattleTutorialScenario(ITutorialStep[] scenarioSteps) : BaseObject, ITutorialScenario
{
    public event TutorialScenarioStepActivatedDelegate? OnStepActivated;

    public void Activate() => ActivateAt(0);

    public void DeactivateStep(ITutorialStep step) => ActivateAt(Array.IndexOf(scenarioSteps, step) + 1);

    private void ActivateAt(int index)
    {
        if (index < scenarioSteps.Length)
            OnStepActivated?.Invoke(this, scenarioSteps[index]);
    }
}
