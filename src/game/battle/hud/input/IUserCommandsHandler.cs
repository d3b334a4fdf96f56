using System.Numerics;

namespace MapRoom.Hud;

public delegate void ProvinceTouchDownDelegate(int provinceId);
public delegate void ProvinceTouchUpDelegate(int provinceId);
public delegate bool ProvinceHoldDelegate(int provinceId, Vector3 worldPosition);
public delegate bool ProvinceDragDelegate(Vector3 worldPosition);
public delegate void ProvinceDragCancelDelegate();

/// <summary>Converts points on the map into province events; -1 means no province.</summary>
public interface IUserCommandsHandler
{
    event ProvinceTouchDownDelegate OnProvinceTouchDown;
    event ProvinceTouchUpDelegate OnProvinceTouchUp;

    /// <summary>The last listener's return value says whether the hold was handled.</summary>
    event ProvinceHoldDelegate OnProvinceHold;

    /// <summary>The last listener's return value says whether the drag was handled.</summary>
    event ProvinceDragDelegate OnProvinceDrag;

    event ProvinceDragCancelDelegate OnProvinceDragCancel;

    void SetInputFilter(IUserCommandsFilter? commandsFilter);

    void ProcessTouchAt(Vector3 worldPosition);

    void ProcessTouchUpAt(Vector3 worldPosition);

    bool ProcessHold(Vector3 worldPosition);

    bool ProcessDrag(Vector3 worldPosition);

    void CancelDrag();

    /// <summary>Whether the filter lets a click on this province through.</summary>
    bool IsClickAllowedAt(Vector3 worldPosition);
}
