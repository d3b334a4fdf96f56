using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class FinalBattleCommandMovieClip(OrderedDictionary<int, IProvinceTroopsInfo> provinces, IBattleWorldView worldView)
    : BaseMovieClip(0, true, AsynchronousStatus.Never, false, false, null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        foreach (var (provinceId, troopsInfo) in provinces)
        {
            worldView.ResetProvinceTroopsRotation(provinceId);
            worldView.UpdateTroopsInfoAt(provinceId, troopsInfo, false);
        }
        finishedCallback?.Invoke();
    }
}
