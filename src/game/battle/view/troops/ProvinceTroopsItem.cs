using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>What the map shows for the troops of one province: a figure, its plate, and the planes that they have in the air.</summary>
public sealed class ProvinceTroopsItem(int provinceId, TroopsUnitModels models) : BaseBehaviour
{
    // The formations are the item's and not the figure's, which is destroyed at each change of type.
    private readonly AirTroopsAttackAnimator _airAttackAnimator = new(models.flight);
    private readonly PatrolAnimator _patrolAnimator = new(models.flight);

    private bool _mode3DActivated = true;
    private TroopsSetType _activeUnitsSet;
    private int _activeUnitLevel = -1;
    private float _defaultLookAtDirection, _currentUnitLookAtDirection;
    private IProvinceTroopsInfo? _plate;
    private bool _haveAircraftOrder, _isStrikeOut;

    public int provinceId { get; } = provinceId;

    /// <summary>Where the province's troops belong.</summary>
    public Vector3 initialPosition { get; private set; }
    public TroopsInfoPanel infoPanel { get; private set; } = null!;
    public ProvinceTroopsUnit3D? model { get; private set; }
    public TroopsUnitState currentTroopsState { get; private set; }
    public TroopsUnitType activeUnitType { get; private set; }
    public bool showsPointer { get; private set; }

    public void FillWith(IProvinceTroopsInfo? info, bool showCurrentStateAnimation, bool updateTroopsDataOnly)
    {
        if (info is not { unitsAbsoluteAmount: > 0 })
        {
            Hide();
            return;
        }
        _plate = info;
        Node.SetActive(true);
        infoPanel.isVisible = true;
        infoPanel.SetUnitIcon(info.unitType);
        infoPanel.FillWith(info.flag, info.level, info.unitsAbsoluteAmount, info.os, info.osFraction, info.showTroopsStrength);
        if (!updateTroopsDataOnly)
            ShowFigure(info, showCurrentStateAnimation);
        else
            ShowFigureOfPlate();
    }

    /// <summary>Shows another figure of the same troops; it takes the look of the zoom level.</summary>
    public void ShowModelFor(TroopsUnitType unitType, int unitLevel)
    {
        if (!infoPanel.isVisible) // a figure under a hidden item is never enabled, so nothing would stop its engine
            return;
        if (unitType != activeUnitType || unitLevel != _activeUnitLevel)
        {
            if (!IsAircraft(unitType))
                RecallStrike();
            SwitchModelTo(_activeUnitsSet, unitType, unitLevel);
        }
        _haveAircraftOrder = IsAircraft(unitType);
        SwitchMapMode(_mode3DActivated);
    }

    public void SetTroopsState(TroopsUnitState state)
    {
        if (state == currentTroopsState)
            return;
        currentTroopsState = state;
        model?.ShowAnimationFor(state);
        infoPanel.SetFlagLocked(state == TroopsUnitState.Locked);
    }

    public void LookAt(float angle)
    {
        _currentUnitLookAtDirection = angle;
        model?.LookAt(angle);
    }

    public void ResetRotation()
    {
        _currentUnitLookAtDirection = _defaultLookAtDirection;
        RecallStrike();
        model?.ResetRotation(_defaultLookAtDirection);
    }

    /// <summary>In the map's data the z angle is the turn about the vertical axis.</summary>
    public void SetTroopsRotation(Vector3 rotation) => _defaultLookAtDirection = _currentUnitLookAtDirection = rotation.Z;

    public void SetPosition(Vector3 position)
    {
        Node.Position = position;
        infoPanel.MoveToTroopsDragRenderingLayer();
    }

    public void ResetPosition()
    {
        Node.Position = initialPosition;
        infoPanel.MoveToTroopsIdleRenderingLayer();
    }

    public void ShowTroopsPointer(bool show) => showsPointer = show;

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level) => SwitchMapMode(level <= MapViewCameraZoomLevel.X2View3D);

    /// <summary>The land troops are at home while the aircraft are out, and either can be on the plate. The strike goes on.</summary>
    public void ShowFigureOfPlate()
    {
        if (!_haveAircraftOrder || _plate is not { } info || model == null || model.isPlane == IsAircraft(info.unitType))
            return;
        SwitchModelTo(info.troopsType, info.unitType, info.level);
        model?.LookAt(IsAircraft(info.unitType) ? _currentUnitLookAtDirection : _defaultLookAtDirection);
        SetTroopsState(model is { isAway: true } ? TroopsUnitState.Idle : info.troopsState);
        SwitchMapMode(_mode3DActivated);
        infoPanel.SetFlagLocked(info.unitsLocked);
    }

    /// <summary>A defence names no troops, and aircraft then only turn on their rod.</summary>
    public void ShowAttackAnimation(
        Vector3 from, Vector3 to, IReadOnlyList<(TroopsUnitType type, int level)>? helperTroops, bool moveWhenIdle)
    {
        model?.ShowAttackAnimation(from, to, moveWhenIdle);
        if (model is not { isPlane: true } || helperTroops is not { Count: > 0 })
            return;
        model.isAway = _isStrikeOut = true;
        _airAttackAnimator.ShowAnimation(from, to, _activeUnitsSet, helperTroops);
    }

    public void ShowDeath(TroopsAnimationEventDelegate? finishedCallback)
    {
        RecallPlanes();
        if (model == null)
            finishedCallback?.Invoke();
        else
            model.ShowDeathAnimation(finishedCallback);
    }

    public void ShowAirUnitsDeath(IReadOnlyList<TroopsUnitType> deadUnitTypes)
    {
        _airAttackAnimator.ShowDeathOf(deadUnitTypes);
        if (!_airAttackAnimator.animationActive)
            RecallStrike();
    }

    public void ActivatePatrolUnits(Vector3 targetPosition, int unitsTotal, int unitsLevel) =>
        _patrolAnimator.ShowAnimation(initialPosition, targetPosition, _activeUnitsSet, unitsTotal, unitsLevel);

    public void UpdatePatrolUnitsTarget(Vector3 targetPosition) => _patrolAnimator.UpdateAnimationTarget(targetPosition);

    public void DeactivatePatrolUnits(int patrolUnitsTotal, int killedPatrolUnitsTotal) =>
        _patrolAnimator.StopAnimation(patrolUnitsTotal, killedPatrolUnitsTotal);

    public void RecallPlanes()
    {
        RecallStrike();
        _patrolAnimator.StopAnimation();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        initialPosition = Node.Position;
        infoPanel = Node.Get<TroopsInfoPanel>() ?? Node.Add<TroopsInfoPanel>();
        Node.Add(_airAttackAnimator);
        Node.Add(_patrolAnimator);
    }

    private static bool IsAircraft(TroopsUnitType unitType) => TroopsBranches.Of(unitType) == TroopsBranch.Air;

    private void RecallStrike()
    {
        _airAttackAnimator.StopAnimation();
        _isStrikeOut = false;
        model?.isAway = false;
    }

    /// <summary>A patrol stays up: a mere click on its airfield comes here too.</summary>
    private void ShowFigure(IProvinceTroopsInfo info, bool showCurrentStateAnimation)
    {
        RecallStrike();
        _haveAircraftOrder = false;
        if (model == null || info.unitType != activeUnitType || info.troopsType != _activeUnitsSet || info.level != _activeUnitLevel)
            SwitchModelTo(info.troopsType, info.unitType, info.level);
        model?.ResetRotation(_defaultLookAtDirection);
        SetTroopsState(showCurrentStateAnimation ? info.troopsState : TroopsUnitState.Idle);
        SwitchMapMode(_mode3DActivated);
        infoPanel.SetFlagLocked(info.unitsLocked);
    }

    /// <summary>The type and the level stay: the same troops may come back.</summary>
    private void Hide()
    {
        RecallPlanes();
        DestroyModel();
        _activeUnitsSet = TroopsSetType.None;
        currentTroopsState = TroopsUnitState.Idle;
        infoPanel.isVisible = false;
        ShowTroopsPointer(false);
        Node.SetActive(false);
    }

    private void SwitchModelTo(TroopsSetType troopsSet, TroopsUnitType unitType, int unitLevel)
    {
        _activeUnitsSet = troopsSet;
        activeUnitType = unitType;
        _activeUnitLevel = unitLevel;
        var (index, template) = models.GetModelFor(troopsSet, unitType, unitLevel);
        DestroyModel();
        if (template == null)
            return;
        model = template.Create(Node);
        model.isAway = model.isPlane && _isStrikeOut;
        model.SetParameters(unitType, index, troopsSet);
        model.ShowAnimationFor(currentTroopsState);
        model.LookAt(_currentUnitLookAtDirection);
        infoPanel.SetLocation(model.infoPanelRelativeShift);
    }

    private void DestroyModel()
    {
        var old = model;
        model = null;
        old?.Node.Destroy();
    }

    private void SwitchMapMode(bool activate3D)
    {
        _mode3DActivated = activate3D;
        if (activate3D)
            model?.Enter3DMode();
        else
            model?.Enter2DMode();
    }
}
