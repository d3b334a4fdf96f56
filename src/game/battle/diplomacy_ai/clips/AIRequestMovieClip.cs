using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

/// <summary>Lasts until the user has answered an ally's request and has read the result.</summary>
internal sealed class AIRequestMovieClip(IAIRequestAction request, IAIRequestController controller) : QuestionMovieClip
{
    private readonly int _requestCountryId = request.pendingRequestCountryId;

    public static AIRequestMovieClip? Of(IAIRequestAction request, IAIRequestController controller) =>
        request.pendingRequestCountryId == RelationsQuestions.NoCountry ? null : new(request, controller);

    /// <summary>When a turn ends before its playback does, the request has lapsed or has a second clip.</summary>
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (request.pendingRequestCountryId == _requestCountryId)
            controller.Show(_requestCountryId, request.SetResponseReceived, () => finishedCallback?.Invoke());
        else
            finishedCallback?.Invoke();
    }
}
