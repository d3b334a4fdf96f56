using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class FinalBattleCommandMovieClip(OrderedDictionary<int, IProvinceTroopsInfo> provinces, IBattleWorldView worldView)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.Never,
        requireUserInput: false, lockUserInput: false, eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        foreach (var (provinceId, troopsInfo) in provinces)
        {
            worldView.ResetProvinceTroopsRotation(provinceId);
            worldView.UpdateTroopsInfoAt(provinceId, troopsInfo, updateTroopsDataOnly: false);
        }
        finishedCallback?.Invoke();
    }
}
