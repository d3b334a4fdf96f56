using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>
/// Places the audio listener at the centre of the view, with a range that matches the view. Updated every frame, because a camera
/// jump raises no event.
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
