using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class ClearArrowsMovieClip(IArrowsRenderer arrowsRenderer, int destinationProvinceId, IReadOnlyList<int> sourceProvinces)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [destinationProvinceId])
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        foreach (var sourceProvinceId in sourceProvinces)
            arrowsRenderer.RemoveArrow(sourceProvinceId, destinationProvinceId);
        finishedCallback?.Invoke();
    }
}
