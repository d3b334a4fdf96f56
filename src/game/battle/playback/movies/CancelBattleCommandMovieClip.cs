namespace MapRoom.Playback;

internal sealed class CancelBattleCommandMovieClip(int sourceProvinceId, int destinationProvinceId, IBattleCommandsAnimator commandsAnimator)
    : BaseMovieClip(0, false, AsynchronousStatus.OnlyWithActiveAnimations, false, false, [sourceProvinceId, destinationProvinceId])
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        commandsAnimator.CancelAnimation(sourceProvinceId, destinationProvinceId);
        finishedCallback?.Invoke();
    }
}
