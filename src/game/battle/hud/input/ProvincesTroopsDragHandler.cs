/*
 * Passes on the drag events of IProvincesTouchHandler as troop events: the camera converts each
 * dragged position using DistanceFromCamera, and the end of a drag keeps its province id.
 */
using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>Lifts dragged troops off the map, towards the player's eye.</summary>
public sealed class ProvincesTroopsDragHandler : BaseObject, IProvincesTroopsDragHandler
{
    private const float DistanceFromCamera = 5.5f;

    private readonly IMapViewCamera _mapViewCamera;

    public ProvincesTroopsDragHandler(IProvincesTouchHandler touchHandler, IMapViewCamera mapViewCamera)
    {
        _mapViewCamera = mapViewCamera;
        touchHandler.OnProvinceDragged += ProvinceDragged;
        // The lambda reads the event when the drag ends; passing the delegate itself would capture
        // null here, before anyone could subscribe.
        touchHandler.OnProvinceDragFinished += provinceId => OnTroopsDragFinished?.Invoke(provinceId);
    }

    public event ProvinceTroopsDraggedDelegate? OnTroopsDragged;
    public event ProvinceTroopsDragFinishedDelegate? OnTroopsDragFinished;

    private void ProvinceDragged(int provinceId, Vector3 dragWorldPosition) =>
        OnTroopsDragged?.Invoke(provinceId, _mapViewCamera.ConvertToWorldPositionAt(DistanceFromCamera, dragWorldPosition));
}
