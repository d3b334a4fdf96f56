using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>
/// Hears the map from the middle of the picture, as far as the picture reaches. It follows the camera in every frame,
/// because a jump of the camera raises no event.
/// </summary>
public sealed class MapSoundsListener(SoundMixer mixer, IMapViewCamera camera) : BaseObject, ILateUpdatable
{
    public void LateUpdate(float seconds)
    {
        var middle = camera.GetWorldPointAtScreenViewport(viewportX: 0.5f, viewportY: 0.5f);
        var edge = camera.GetWorldPointAtScreenViewport(viewportX: 1, viewportY: 0.5f);
        mixer.Listener.Position = middle;
        mixer.Listener.Reach = Vector3.Distance(middle, edge);
    }
}
