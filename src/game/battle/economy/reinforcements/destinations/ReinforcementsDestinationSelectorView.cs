using System.Numerics;
using MapRoom.BattleView;
using MapRoom.Hud;

namespace MapRoom.Economy;

/// <summary>While the user chooses, the target icon hops over the candidates in sight.</summary>
public sealed class ReinforcementsDestinationSelectorView : BaseObject, IReinforcementsDestinationSelectorView, IUserInputLockEntity
{
    /// <summary>The icon stands above its place and must not hide below the selector's title.</summary>
    private const float ScreenMargin = 100;

    private readonly IProvinceSelector _provinceSelector;
    private readonly IProvincesRepository _provinces;
    private readonly IMapViewCamera _camera;
    private readonly ReinforcementsTargetIcon _targetIcon;
    private readonly IProvincesMarks _marks;
    private readonly InputService _input;
    private IReadOnlyList<int> _reinforcementsTargets = [];
    private int _lastProvinceIndexWithTargetIcon;
    private bool _wasNear;

    public ReinforcementsDestinationSelectorView(
        IProvinceSelector provinceSelector, IProvincesRepository provinces, IMapViewCamera camera, ReinforcementsTargetIcon targetIcon,
        IProvincesMarks marks, InputService input)
    {
        (_provinceSelector, _provinces, _camera) = (provinceSelector, provinces, camera);
        (_targetIcon, _marks, _input) = (targetIcon, marks, input);
        camera.OnCameraZoomChanged += CameraZoomChanged;
    }

    public event RequireUserInputLockDelegate? OnUserInputLockRequired;
    public event UnlockUserInputDelegate? OnUserInputMayBeUnlocked;

    private bool isNear => _camera.currentZoomLevel <= MapViewCameraZoomLevel.X2View3D;

    private int provinceWithIcon => _reinforcementsTargets[_lastProvinceIndexWithTargetIcon];

    private Vector3 iconPosition => GetIconPositionInside(provinceWithIcon);

    public void ShowFor(IReadOnlyList<int> provinces, ProvinceSelectedDelegate callback)
    {
        _reinforcementsTargets = provinces;
        _wasNear = isNear;
        AddTargetIconToProvince();
        _provinceSelector.ShowFor(provinces, provinceId =>
        {
            CloseView();
            callback(provinceId);
        });
    }

    public void ConfirmSelection(int selectedProvinceId, EndSelectionDelegate callback)
    {
        OnUserInputLockRequired?.Invoke();
        _targetIcon.ConfirmSelectionAt(GetIconPositionInside(selectedProvinceId), () =>
        {
            OnUserInputMayBeUnlocked?.Invoke();
            callback();
            CloseView();
            if (!_input.WentDown(MouseButton.Left)) // else the press is meant for the window, which came back for it
                _input.WaitUntilSeen(InputService.SecondsToStop);
        });
    }

    public void ShowAsFull(IReadOnlyList<int> provinces)
    {
        _marks.Mark(provinces, ProvinceMark.FullDestination);
        if (_reinforcementsTargets.Except(provinces).ToList() is not { Count: > 0 } open)
            return;
        _reinforcementsTargets = open; // the icon points at places to choose
        _lastProvinceIndexWithTargetIcon = 0;
        AddTargetIconToProvince();
    }

    /// <summary>Goes on to the next candidate in sight; without one the icon stays where it is.</summary>
    private void AddTargetIconToProvince()
    {
        var start = _lastProvinceIndexWithTargetIcon;
        do
            _lastProvinceIndexWithTargetIcon = (_lastProvinceIndexWithTargetIcon + 1) % _reinforcementsTargets.Count;
        while (_lastProvinceIndexWithTargetIcon != start && !_camera.PointVisible(iconPosition, ScreenMargin));
        _targetIcon.ShowAt(iconPosition, _provinces.GetProvinceBy(provinceWithIcon).center, AddTargetIconToProvince);
    }

    private Vector3 GetIconPositionInside(int provinceId) => SignPlace.Over(_provinces.GetProvinceBy(provinceId).center, isNear);

    private void CameraZoomChanged(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle)
    {
        if (_reinforcementsTargets.Count > 0 && isNear != _wasNear)
            _targetIcon.MoveTo(iconPosition);
        _wasNear = isNear;
    }

    private void CloseView()
    {
        _targetIcon.Hide();
        _reinforcementsTargets = [];
        _lastProvinceIndexWithTargetIcon = 0;
    }
}
