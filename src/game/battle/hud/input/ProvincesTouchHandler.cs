/*
 * Turns the touch events of IUserCommandsHandler into selections, moves and drags. TouchDown
 * remembers the province and restarts the hold timer; Hold adds frame time until StartDrag sets
 * _draggedProvinceId; Drag then reports positions. TouchUp either hands the click to
 * ISelectedProvince or ends the drag and orders the move. The handlers are attached only while
 * neither Disable nor the zoom level blocks them, and losing the selection also ends a running
 * drag.
 */
using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>A click selects a province or moves the selected troops to it; a short hold starts dragging the province's troops.</summary>
public sealed class ProvincesTouchHandler : BaseObject, IProvincesTouchHandler, IMapViewCameraModeChangedListener
{
    /// <summary>
    /// Compared with the sum of Stage.FrameTime: with frames of 0.125, three give 0.375 and the
    /// fourth, at 0.5, starts the drag.
    /// </summary>
    private const float DRAG_TROOPS_DELAY = 0.4f;
    private const int NoProvince = -1;

    private readonly ISelectedProvince _selectedProvince;
    private readonly IUserCommandsHandler _userCommandsHandler;
    private readonly Stage _stage;
    private int _lastTouchedProvinceId = NoProvince;
    private int _draggedProvinceId = NoProvince;
    private float _timeSinceTouchStart;
    private bool _lockedByZoomLevel;
    private bool _disabled;
    private bool _activated;

    public ProvincesTouchHandler(ISelectedProvince selectedProvince, IUserCommandsHandler userCommandsHandler, Stage stage)
    {
        (_selectedProvince, _userCommandsHandler, _stage) = (selectedProvince, userCommandsHandler, stage);
        // Kept apart from StartListening, so that the Clear in StopListening still ends a running
        // drag after the other handlers are detached.
        selectedProvince.OnSelectionCancelled += _ => CancelDrag();
    }

    public event ProvinceDraggedDelegate? OnProvinceDragged;
    public event ProvinceDragFinishedDelegate? OnProvinceDragFinished;

    public int selectedProvinceId => _selectedProvince.id;

    private bool dragActive => _draggedProvinceId != NoProvince;

    public void Enable()
    {
        _disabled = false;
        UpdateActivation();
    }

    public void Disable()
    {
        _disabled = true;
        UpdateActivation();
    }

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle)
    {
        // Compares enum values, so X4View2DPolitical and all levels with a higher value lock the
        // touches.
        _lockedByZoomLevel = level >= MapViewCameraZoomLevel.X4View2DPolitical;
        UpdateActivation();
    }

    private void UpdateActivation()
    {
        var activate = !_disabled && !_lockedByZoomLevel;
        // Without this check a second Enable would attach the handlers twice, and one click would
        // then be handled twice.
        if (activate == _activated)
            return;
        _activated = activate;
        if (activate)
            StartListening();
        else
            StopListening();
    }

    private void StartListening()
    {
        _userCommandsHandler.OnProvinceTouchDown += TouchDown;
        _userCommandsHandler.OnProvinceTouchUp += TouchUp;
        _userCommandsHandler.OnProvinceDrag += Drag;
        _userCommandsHandler.OnProvinceDragCancel += CancelDrag;
        _userCommandsHandler.OnProvinceHold += Hold;
    }

    private void StopListening()
    {
        _userCommandsHandler.OnProvinceTouchDown -= TouchDown;
        _userCommandsHandler.OnProvinceTouchUp -= TouchUp;
        _userCommandsHandler.OnProvinceDrag -= Drag;
        _userCommandsHandler.OnProvinceDragCancel -= CancelDrag;
        _userCommandsHandler.OnProvinceHold -= Hold;
        _selectedProvince.Clear();
    }

    private void TouchDown(int provinceId)
    {
        _lastTouchedProvinceId = provinceId;
        _timeSinceTouchStart = 0;
    }

    private void TouchUp(int provinceId)
    {
        _lastTouchedProvinceId = NoProvince;
        if (!dragActive)
        {
            _selectedProvince.HandleNewProvinceSelectionAttempt(provinceId);
            return;
        }
        // Must come first: it resets dragActive and lets the listeners finish the drag before a
        // move is tried.
        CancelDrag();
        _selectedProvince.TryMoveActiveTroopsTo(provinceId);
    }

    /// <summary>Only the time over the province that was touched first counts.</summary>
    private bool Hold(int provinceId, Vector3 worldPosition)
    {
        // Leaving the first province pauses the timer without resetting it: 0.25 before leaving
        // and 0.2 after coming back add up to 0.45, which starts the drag. While a drag is active
        // the result is true, which tells the caller that the hold is taken.
        if (dragActive || provinceId != _lastTouchedProvinceId || !_selectedProvince.CanBeChangedTo(provinceId))
            return dragActive;
        _timeSinceTouchStart += _stage.FrameTime;
        if (_timeSinceTouchStart >= DRAG_TROOPS_DELAY)
            StartDrag(worldPosition with { Y = 0 });
        return dragActive;
    }

    /// <summary>Lifts the branch that was found idle, which need not be the province's first.</summary>
    private void StartDrag(Vector3 worldPosition)
    {
        // The active branch is read before SwitchTo runs, as the Clear inside it resets the branch
        // to Land.
        if (_lastTouchedProvinceId != _selectedProvince.id)
            _selectedProvince.SwitchTo(_lastTouchedProvinceId, _selectedProvince.activeTroopsBranch);
        // Set only after SwitchTo, because its Clear may raise OnSelectionCancelled for the former
        // selection. With the field already set, CancelDrag would end the new drag at once.
        _draggedProvinceId = _selectedProvince.id;
        OnProvinceDragged?.Invoke(_draggedProvinceId, worldPosition);
    }

    private bool Drag(Vector3 worldPosition)
    {
        if (dragActive)
            OnProvinceDragged?.Invoke(_draggedProvinceId, worldPosition);
        return dragActive;
    }

    /// <summary>
    /// Reports the province whose troops are being dragged, even if the selection has changed. A button that is still held does not
    /// restart the drag.
    /// </summary>
    private void CancelDrag()
    {
        if (!dragActive)
            return;
        var provinceId = _draggedProvinceId;
        // Both fields are reset before the event, so a listener that clears the selection finds no
        // active drag and the event is not raised twice.
        _draggedProvinceId = _lastTouchedProvinceId = NoProvince;
        OnProvinceDragFinished?.Invoke(provinceId);
    }
}
