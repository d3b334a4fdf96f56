using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Without a fast graphics card, edges are smoothed only while the camera rests: nobody sees them in motion.</summary>
public sealed class SmoothnessChoice
{
    /// <summary>Seconds; a single hitch says nothing about the graphics card.</summary>
    private const float SlowFrame = 1 / 32f, LongestFrame = 0.05f;

    /// <summary>The part that a new frame has in the mean.</summary>
    private const float Weight = 0.1f;

    private Matrix4x4 _camera;
    private float _meanFrame;
    private bool _isSlow;

    /// <summary>Call once a frame.</summary>
    public bool IsPlain(in Matrix4x4 camera, float frameSeconds)
    {
        var isMoving = camera != _camera;
        _camera = camera;
        _meanFrame = float.Lerp(_meanFrame, MathF.Min(frameSeconds, LongestFrame), Weight);
        _isSlow |= _meanFrame > SlowFrame;
        return isMoving && _isSlow;
    }
}
