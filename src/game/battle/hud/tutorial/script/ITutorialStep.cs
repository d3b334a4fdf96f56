using System.Numerics;

namespace MapRoom.Hud;

public interface ITutorialStep
{
    /// <summary>Seconds between the start of the step and its highlights and description.</summary>
    float delayBeforeActivation { get; }

    MapViewCameraZoomLevel desiredZoomLevel { get; }
    bool moveCameraToStepActionsLocation { get; }
    Vector3 stepActionsLocation { get; }

    /// <summary>Empty or "-" for a step without a description.</summary>
    string descriptionLocalizationId { get; }

    ScreenAnchor descriptionAlignment { get; }
    Vector2 descriptionOffset { get; }

    /// <summary>The description starts folded into the help button, and the camera stays where it is.</summary>
    bool startWithHiddenDescription { get; }

    ScreenAnchor helpButtonAlignment { get; }
    Vector2 helpButtonOffset { get; }
    TutorialInputTarget inputHandlerTarget { get; }
    string inputHandlerSettings { get; }
    TutorialStepCompletedCondition completeStepCondition { get; }
    string completeStepConditionSettings { get; }
    IReadOnlyList<TutorialHighlightedEntity> highlightedEntities { get; }
}
