using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>Ends when the last garrison has fallen.</summary>
internal sealed class UnitsDeathMovieClip(
    IReadOnlyList<int> deadUnitsProvinces,
    IReadOnlyList<TroopsUnitType> deadUnits,
    IBattleWorldView worldView,
    IAttack2DEffects attack2DEffects,
    ISoundsPlayer soundsPlayer)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, eventProvinces: null)
{
    private int _animationsTotal;
    private MovieClipFinishedDelegate? _clipFinishedCallback;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (!showAnimations || cameraZoomLevel > MapViewCameraZoomLevel.X3View2DLandscape)
        {
            finishedCallback?.Invoke();
            return;
        }
        _animationsTotal = deadUnitsProvinces.Count;
        _clipFinishedCallback = finishedCallback;
        if (cameraZoomLevel == MapViewCameraZoomLevel.X3View2DLandscape)
            ShowSigns();
        else
            ShowFallingFigures();
    }

    public override void SkipAnimations()
    {
        if (_clipFinishedCallback is not { } finishedCallback)
            return;
        _clipFinishedCallback = null; // hiding a falling model raises its finished event, which re-enters this method
        foreach (var provinceId in deadUnitsProvinces)
            worldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, updateTroopsDataOnly: false);
        finishedCallback();
    }

    private void ShowFallingFigures()
    {
        foreach (var provinceId in deadUnitsProvinces)
            worldView.ShowDeath(provinceId, FinishAnimation);
    }

    private void ShowSigns()
    {
        foreach (var unitType in deadUnits)
            soundsPlayer.PlaySound(UnitTypeSounds.GetDeathSound(unitType));
        foreach (var provinceId in deadUnitsProvinces)
            attack2DEffects.PlayDeathAnimationAt(provinceId, FinishAnimation);
    }

    private void FinishAnimation()
    {
        _animationsTotal--;
        if (_animationsTotal <= 0)
            SkipAnimations();
    }
}
