namespace MapRoom.Playback;

internal sealed class CancelBattleCommandMovieClip(
    int sourceProvinceId, int destinationProvinceId, IBattleCommandsAnimator commandsAnimator)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [sourceProvinceId, destinationProvinceId])
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        commandsAnimator.CancelAnimation(sourceProvinceId, destinationProvinceId);
        finishedCallback?.Invoke();
    }
}
