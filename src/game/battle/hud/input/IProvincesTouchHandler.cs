using System.Numerics;

namespace MapRoom.Hud;

public delegate void ProvinceDraggedDelegate(int provinceId, Vector3 dragWorldPosition);
public delegate void ProvinceDragFinishedDelegate(int provinceId);

/// <summary>Selects provinces and lifts their troops in ordinary play.</summary>
public interface IProvincesTouchHandler
{
    event ProvinceDraggedDelegate OnProvinceDragged;
    event ProvinceDragFinishedDelegate OnProvinceDragFinished;

    int selectedProvinceId { get; }

    void Enable();

    void Disable();
}
