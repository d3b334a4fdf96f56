using System.Numerics;
using MapRoom.BattleView;
using Direction = MapRoom.Hud.ProvinceSelectorCameraMoveDirection;

namespace MapRoom.Hud;

public sealed class ProvinceSelectorCamera(IMapViewCamera mainCamera, IBattle battle)
    : BaseObject, IProvinceSelectorCamera, IUserInputLockEntity
{
    private const float NearEnough = 0.5f, LongestFlightSeconds = 1, FlightDelay = 0.1f;

    private Vector3[] _targets = [];

    public event InvisibleProvincesAmountChangedDelegate? OnInvisibleProvincesAmountChanged;
    public event RequireUserInputLockDelegate? OnUserInputLockRequired;
    public event UnlockUserInputDelegate? OnUserInputMayBeUnlocked;

    /// <summary>Troops may also land in neutral countries, but those who are at war look for the enemy.</summary>
    public void SetTargetProvinces(IReadOnlyList<int> provincesIds)
    {
        _targets = GetCentres(provincesIds);
        ReportHidden();
        var enemies = GetCentres(provincesIds.Where(
            id => battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(id), battle.userPlayer.country.id)));
        FlyToNearest(enemies.Length > 0 ? enemies : _targets);
        mainCamera.OnCameraZoomChanged += ZoomChanged;
        mainCamera.OnCameraPositionChanged += ReportHidden;
    }

    public void MoveToNearestHiddenProvinceAt(Direction direction) =>
        FlyToNearest(Array.FindAll(_targets, target => IsHiddenAt(direction, target)));

    public void ClearTargetProvinces()
    {
        _targets = [];
        mainCamera.OnCameraZoomChanged -= ZoomChanged;
        mainCamera.OnCameraPositionChanged -= ReportHidden;
    }

    private static float GetGroundDistance(Vector3 one, Vector3 other) => new Vector2(one.X - other.X, one.Z - other.Z).Length();

    private Vector3[] GetCentres(IEnumerable<int> provincesIds) => [.. provincesIds.Select(id => battle.GetProvinceBy(id).center)];

    private void ZoomChanged(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) => ReportHidden();

    private void ReportHidden() => OnInvisibleProvincesAmountChanged?.Invoke(
        CountHiddenAt(Direction.Left), CountHiddenAt(Direction.Right), CountHiddenAt(Direction.Top), CountHiddenAt(Direction.Bottom));

    private int CountHiddenAt(Direction direction)
    {
        var count = 0;
        foreach (var target in _targets)
            if (IsHiddenAt(direction, target))
                count++;
        return count;
    }

    private bool IsHiddenAt(Direction direction, Vector3 target)
    {
        var min = mainCamera.GetWorldPointAtScreenViewport(0, 0);
        var max = mainCamera.GetWorldPointAtScreenViewport(1, 1);
        var (west, east) = GetEdgesAt(Math.Clamp((target.Z - min.Z) / (max.Z - min.Z), 0, 1), min, max);
        return direction switch
        {
            Direction.Left => target.X < west,
            Direction.Right => target.X > east,
            Direction.Top => target.Z > max.Z,
            _ => target.Z < min.Z,
        };
    }

    /// <summary>A tilted camera sees a trapezoid that widens from its near edge (depth 0) to its far edge (depth 1).</summary>
    private (float west, float east) GetEdgesAt(float depth, Vector3 min, Vector3 max)
    {
        var middle = mainCamera.currentPosition.X;
        var halfWidth = float.Lerp(middle - min.X, max.X - middle, depth);
        return (middle - halfWidth, middle + halfWidth);
    }

    private void FlyToNearest(Vector3[] targets)
    {
        if (targets.Length == 0)
            return;
        var middle = mainCamera.GetWorldPointAtScreenViewport(0.5f, 0.5f);
        var nearest = targets.MinBy(target => GetGroundDistance(target, middle));
        var distance = GetGroundDistance(nearest, middle);
        if (distance <= NearEnough)
            return;
        OnUserInputLockRequired?.Invoke();
        mainCamera.MoveTo(nearest, MathF.Min(distance, LongestFlightSeconds), FlightDelay)
            .InvokeWhenDestinationPositionAchieved(() => Failsafe.Raise(OnUserInputMayBeUnlocked, static listener => listener()));
    }
}
