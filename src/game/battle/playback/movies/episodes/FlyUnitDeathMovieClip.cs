using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>The playback does not wait for falling planes.</summary>
internal sealed class FlyUnitDeathMovieClip(
    int unitsProvinceId,
    IReadOnlyList<TroopsUnitType> deadAirUnits,
    IBattleWorldView worldView,
    IAttack2DEffects attack2DEffects)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.Never,
        requireUserInput: false, lockUserInput: false, eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (showAnimations && cameraZoomLevel < MapViewCameraZoomLevel.X3View2DLandscape)
            worldView.ShowAirUnitsDeath(unitsProvinceId, deadAirUnits);
        else if (showAnimations && cameraZoomLevel == MapViewCameraZoomLevel.X3View2DLandscape)
            attack2DEffects.PlayDeathAnimationAt(unitsProvinceId, finishedCallback: null);
        finishedCallback?.Invoke();
    }
}
