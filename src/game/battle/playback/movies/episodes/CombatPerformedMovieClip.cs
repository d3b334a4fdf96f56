namespace MapRoom.Playback;

/// <summary>In the near levels the troops themselves have shown the fight.</summary>
internal sealed class CombatPerformedMovieClip(
    TroopsUnitType aggressorMainUnitType,
    int combatProvinceId,
    IAttack2DEffects attack2DEffects,
    ISoundsPlayer soundsPlayer) : BaseMovieClip(0, true, AsynchronousStatus.OnlyWithActiveAnimations, false, false, null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (!showAnimations || cameraZoomLevel != MapViewCameraZoomLevel.X3View2DLandscape)
        {
            finishedCallback?.Invoke();
            return;
        }
        soundsPlayer.PlaySound(UnitTypeSounds.GetAttackSound(aggressorMainUnitType), null);
        attack2DEffects.PlayCombatAnimationAt(combatProvinceId, () => finishedCallback?.Invoke());
    }
}
