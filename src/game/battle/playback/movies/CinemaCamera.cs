using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>Moves to where a clip happens, unless that is already well within the screen.</summary>
public sealed class CinemaCamera(IProvincesRepository provincesRepository, IMapViewCamera mapCamera) : BaseObject, ICinemaCamera
{
    private const float VisibleScreenMargin = 100;
    private const float SecondsPerUnit = 0.05f;
    private const float DelayBeforeMove = 1;

    private IMapViewCameraMoveController? _cameraMoveController;
    private CinemaCameraCenteredDelegate? _cameraMoveFinishedCallback;

    public bool isMoving => _cameraMoveController != null;

    public void AdjustZoomLevel(CinemaCameraZoomLevelAdjusted adjustedCallback)
    {
        if (mapCamera.currentZoomLevel is MapViewCameraZoomLevel.X4View2DPolitical or MapViewCameraZoomLevel.X5View2DDiplomatic)
            mapCamera.SetZoomLevel(MapViewCameraZoomLevel.X3View2DLandscape, () => adjustedCallback(mapCamera.currentZoomLevel));
        else
            adjustedCallback(mapCamera.currentZoomLevel);
    }

    public void CenterCameraAt(IReadOnlyList<int>? eventProvinces, CinemaCameraCenteredDelegate centeredCallback)
    {
        if (isMoving)
            CancelMove();
        if (FindTarget(eventProvinces ?? []) is not { } target)
        {
            centeredCallback();
            return;
        }
        _cameraMoveFinishedCallback = centeredCallback;
        _cameraMoveController = mapCamera.MoveTo(target, GetMoveDuration(target), DelayBeforeMove);
        _cameraMoveController.InvokeWhenDestinationPositionAchieved(FinishMove);
    }

    public void JumpTo(IReadOnlyList<int>? eventProvinces)
    {
        if (FindTarget(eventProvinces ?? []) is { } target)
            mapCamera.MoveTo(target);
    }

    public void CancelMove()
    {
        _cameraMoveController?.InterruptMove();
        FinishMove();
    }

    /// <summary>The middle of the provinces; null when nothing needs to move. Commands from the sea list -1 as their source.</summary>
    private Vector3? FindTarget(IReadOnlyList<int> eventProvinces)
    {
        var sum = Vector3.Zero;
        var total = 0;
        var allVisible = true;
        foreach (var provinceId in eventProvinces)
        {
            if (provinceId < 0)
                continue;
            var center = provincesRepository.GetProvinceBy(provinceId).center;
            allVisible &= mapCamera.PointVisible(center, VisibleScreenMargin);
            sum += center;
            total++;
        }
        return allVisible ? null : sum / total;
    }

    private float GetMoveDuration(Vector3 target)
    {
        var way = mapCamera.currentPosition - target;
        return SecondsPerUnit * new Vector2(way.X, way.Y).Length();
    }

    private void FinishMove()
    {
        _cameraMoveController = null;
        var finishedCallback = _cameraMoveFinishedCallback;
        _cameraMoveFinishedCallback = null;
        finishedCallback?.Invoke();
    }
}
