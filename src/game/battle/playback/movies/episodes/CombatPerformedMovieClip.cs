namespace MapRoom.Playback;

/// <summary>In the near levels the troops themselves have shown the fight.</summary>
internal sealed class CombatPerformedMovieClip(
    TroopsUnitType aggressorMainUnitType,
    int combatProvinceId,
    IAttack2DEffects attack2DEffects,
    ISoundsPlayer soundsPlayer)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (!showAnimations || cameraZoomLevel != MapViewCameraZoomLevel.X3View2DLandscape)
        {
            finishedCallback?.Invoke();
            return;
        }
        soundsPlayer.PlaySound(UnitTypeSounds.GetAttackSound(aggressorMainUnitType));
        attack2DEffects.PlayCombatAnimationAt(combatProvinceId, () => finishedCallback?.Invoke());
    }
}
