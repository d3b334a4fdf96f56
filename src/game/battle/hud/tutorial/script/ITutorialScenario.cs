namespace MapRoom.Hud;

public delegate void TutorialScenarioStepActivatedDelegate(ITutorialScenario scenario, ITutorialStep step);

public interface ITutorialScenario
{
    event TutorialScenarioStepActivatedDelegate OnStepActivated;

    /// <summary>Activates the first step.</summary>
    void Activate();

    /// <summary>The step is done; the next one is activated, if there is one.</summary>
    void DeactivateStep(ITutorialStep step);
}
