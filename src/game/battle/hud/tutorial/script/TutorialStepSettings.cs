using System.Numerics;
using System.Text.Json.Serialization;

namespace MapRoom.Hud;

/// <summary>One step of the script. The defaults describe a note that any click dismisses.</summary>
public sealed record TutorialStepSettings
{
    public float pauseBeforeActivationInSeconds { get; init; } = 0.2f;
    public MapViewCameraZoomLevel stepInitialZoomLevel { get; init; } = MapViewCameraZoomLevel.X3View2DLandscape;
    public int[] provincesToCenterCameraAt { get; init; } = [];
    public string messageLocalizationId { get; init; } = "";
    public ScreenAnchor messageDialogAlignment { get; init; } = ScreenAnchor.UpperCenter;
    public Vector2 messageDialogOffset { get; init; } = new(0, -84);
    public bool requireUserActions { get; init; } = true;
    public ScreenAnchor descriptionButtonAlignment { get; init; } = ScreenAnchor.MiddleRight;
    public Vector2 descriptionButtonOffset { get; init; } = new(-12, 0);
    public bool hideDescriptionAtStart { get; init; }
    public TutorialInputTarget inputTarget { get; init; }

    [JsonConverter(typeof(RawJsonConverter))]
    public string inputTargetSettingsJson { get; init; } = "{}";

    public TutorialStepCompletedCondition completedCondition { get; init; }

    [JsonConverter(typeof(RawJsonConverter))]
    public string completeConditionSettingsJson { get; init; } = "{}";

    public TutorialHighlightedEntity[] highlightedObjects { get; init; } = [];
}
