using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

internal sealed class DiplomacyAIOfferMovieClip(IDiplomacyAIOfferController offerController) : QuestionMovieClip
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback) =>
        offerController.Show(() => finishedCallback?.Invoke());
}
