namespace MapRoom.Hud;

public delegate void TapAnyWherePerformedDelegate();

/// <summary>Shows a step: its highlights, its place on the map and its description.</summary>
public interface ITutorialStepActivator
{
    /// <summary>The player has clicked the description away.</summary>
    event TapAnyWherePerformedDelegate OnTapAnyWherePerformed;

    void Activate(ITutorialStep tutorialStep);

    void LockUserInput();

    /// <summary>Takes everything of the active step off the screen.</summary>
    void Restore();
}
