namespace MapRoom.Hud;

/// <summary>Restricts the player's input to what a step allows.</summary>
public interface ITutorialStepInputHandler
{
    bool CanHandleStepInput(ITutorialStep step);

    void HandleStepInput(ITutorialStep step);

    /// <summary>Lifts every restriction.</summary>
    void StopInputHandling();

    void HideAdditionalHints(ITutorialStep step);
}
