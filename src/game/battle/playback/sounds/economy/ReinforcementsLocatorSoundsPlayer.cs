using MapRoom.BattleView;
using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class ReinforcementsLocatorSoundsPlayer : BaseObject
{
    public ReinforcementsLocatorSoundsPlayer(ISoundsPlayer soundsPlayer, IReinforcementsLocator locator, IMapViewCamera mapViewCamera)
    {
        locator.OnPlayLandingLocationSound += () => soundsPlayer.PlaySound("landing_operation");
        locator.OnPlayLandLocationSound += () =>
            soundsPlayer.PlaySound(mapViewCamera.currentZoomLevel <= MapViewCameraZoomLevel.X2View3D ? "unit_appear" : "2d_unit _appear");
    }
}
