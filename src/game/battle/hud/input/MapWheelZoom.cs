using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>The camera only supports pinch zoom, so the wheel simulates a pinch gesture.</summary>
internal sealed class MapWheelZoom(IMapViewCamera camera, Stage stage)
{
    private const float FingerDistancePerNotch = 0.05f;

    /// <summary>After a longer pause a new pinch gesture begins.</summary>
    private const float LongestPause = 0.3f;

    private float _fingerDistance;
    private float _lastTurnTime = float.NegativeInfinity;

    public void Turn(float notches, Vector2 pointer)
    {
        if (stage.Time - _lastTurnTime > LongestPause)
            Touch(pointer);
        _lastTurnTime = stage.Time;
        _fingerDistance += notches * FingerDistancePerNotch;
        if (notches > 0)
            camera.ZoomIn(pointer, _fingerDistance);
        else
            camera.ZoomOut(pointer, _fingerDistance);
    }

    private void Touch(Vector2 pointer)
    {
        camera.PrepareForZoom();
        camera.ZoomIn(pointer, _fingerDistance);
    }
}
