using System.Numerics;

namespace MapRoom.Hud;

public sealed class BattleTutorialStep(TutorialStepSettings settings, IProvincesPropertiesConfig provinces) : BaseObject, ITutorialStep
{
    public float delayBeforeActivation => settings.pauseBeforeActivationInSeconds;
    public MapViewCameraZoomLevel desiredZoomLevel => settings.stepInitialZoomLevel;
    public bool moveCameraToStepActionsLocation => centers.Any();
    public Vector3 stepActionsLocation => centers.Aggregate(Vector3.Zero, Vector3.Add) / Math.Max(1, centers.Count());
    public string descriptionLocalizationId => settings.messageLocalizationId;
    public ScreenAnchor descriptionAlignment => settings.messageDialogAlignment;
    public Vector2 descriptionOffset => settings.messageDialogOffset;
    public bool startWithHiddenDescription => settings.hideDescriptionAtStart;
    public ScreenAnchor helpButtonAlignment => settings.descriptionButtonAlignment;
    public Vector2 helpButtonOffset => settings.descriptionButtonOffset;
    public TutorialInputTarget inputHandlerTarget => settings.requireUserActions ? settings.inputTarget : TutorialInputTarget.TapAnyWhere;
    public string inputHandlerSettings => settings.inputTargetSettingsJson;
    public TutorialStepCompletedCondition completeStepCondition => settings.completedCondition;
    public string completeStepConditionSettings => settings.completeConditionSettingsJson;
    public IReadOnlyList<TutorialHighlightedEntity> highlightedEntities => settings.highlightedObjects;

    private IEnumerable<Vector3> centers =>
        from id in settings.provincesToCenterCameraAt
        let province = provinces.GetProvinceDataBy(id)
        where province != null
        select province.center with { Y = 0 };
}
