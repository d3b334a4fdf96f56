using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>Keeps how the province looked right after the command until the replay gets there.</summary>
internal sealed class ProvinceOwnerChangedMovieClip(
    int provinceId, IBattle battle, IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [provinceId])
{
    private readonly IMapProvinceElementsUpdateOperation[] _updateOperations =
        [.. provinceElementsRenderers.Select(renderer => renderer.CreateProvinceElementsUpdateOperation(provinceId, battle))];

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        foreach (var operation in _updateOperations)
            operation.Perform();
        finishedCallback?.Invoke();
    }
}
