/*
 * Finds the province at each world position and raises the touch, hold and drag events for it. An
 * optional filter can refuse touches, holds and clicks by province; without one they are all
 * allowed. A running drag gets its positions unfiltered.
 */
using System.Numerics;

namespace MapRoom.Hud;

/// <summary>Finds the province under each point with the map's touch grid.</summary>
public sealed class UserCommandsHandler(IProvincesTouchGrid touchGrid, IMapGeneralConfig mapConfig) : BaseObject, IUserCommandsHandler
{
    private readonly float _mapTerrainScale = mapConfig.terrainScale;
    private IUserCommandsFilter? _inputFilter;

    public event ProvinceTouchDownDelegate? OnProvinceTouchDown;
    public event ProvinceTouchUpDelegate? OnProvinceTouchUp;
    /// <summary>
    /// If several listeners subscribe, the result is that of the last one called.
    /// </summary>
    public event ProvinceHoldDelegate? OnProvinceHold;
    public event ProvinceDragDelegate? OnProvinceDrag;
    public event ProvinceDragCancelDelegate? OnProvinceDragCancel;

    public void SetInputFilter(IUserCommandsFilter? commandsFilter) => _inputFilter = commandsFilter;

    public void ProcessTouchAt(Vector3 worldPosition)
    {
        var provinceId = GetProvinceAt(worldPosition);
        if (_inputFilter?.IsTouchDownAllowedAt(provinceId) ?? true)
            OnProvinceTouchDown?.Invoke(provinceId);
    }

    public void ProcessTouchUpAt(Vector3 worldPosition)
    {
        if (IsClickAllowedAt(worldPosition))
            OnProvinceTouchUp?.Invoke(GetProvinceAt(worldPosition));
    }

    public bool ProcessHold(Vector3 worldPosition)
    {
        var provinceId = GetProvinceAt(worldPosition);
        // A refused province raises no event, so a listener that times the hold does not count
        // this call.
        return (_inputFilter?.IsHoldAllowedAt(provinceId) ?? true) && (OnProvinceHold?.Invoke(provinceId, worldPosition) ?? false);
    }

    /// <summary>
    /// A drag that nobody takes counts as a hold, so a pointer that moves slightly can still start
    /// lifting troops.
    /// </summary>
    public bool ProcessDrag(Vector3 worldPosition) =>
        (OnProvinceDrag?.Invoke(worldPosition with { Y = 0 }) ?? false) || ProcessHold(worldPosition);

    public void CancelDrag() => OnProvinceDragCancel?.Invoke();

    public bool IsClickAllowedAt(Vector3 worldPosition) => _inputFilter?.IsTouchUpAllowedAt(GetProvinceAt(worldPosition)) ?? true;

    /// <summary>
    /// The grid works in unscaled units: with a scale of 2, a world X of 30 is looked up at 15.
    /// </summary>
    private int GetProvinceAt(Vector3 worldPosition) => touchGrid.GetProvinceAt(worldPosition / _mapTerrainScale);
}
