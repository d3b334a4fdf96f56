using System.Numerics;

namespace MapRoom.Hud;

public delegate void ProvinceTroopsDraggedDelegate(int provinceId, Vector3 dragWorldPosition);
public delegate void ProvinceTroopsDragFinishedDelegate(int provinceId);

/// <summary>Where the troops that the user carries float above the map.</summary>
public interface IProvincesTroopsDragHandler
{
    event ProvinceTroopsDraggedDelegate OnTroopsDragged;
    event ProvinceTroopsDragFinishedDelegate OnTroopsDragFinished;
}
