using System.Numerics;

namespace MapRoom.Engine.Tweens;

/// <summary>Moves at a constant speed along a Catmull-Rom curve through two or more waypoints, and tells position and direction.</summary>
public sealed class PathTween : Tween
{
    private const int Subdivisions = 8;

    private readonly Vector3[] _points;
    private readonly float[] _distances;
    private readonly float _duration;
    private readonly Action<Vector3, Vector3> _set;
    private float _time;
    private int _next = 1;

    public PathTween(ReadOnlySpan<Vector3> waypoints, float duration, Action<Vector3, Vector3> set)
    {
        _duration = duration;
        _set = set;
        _points = Subdivide(waypoints);
        _distances = new float[_points.Length];
        for (var i = 1; i < _points.Length; i++)
            _distances[i] = _distances[i - 1] + Vector3.Distance(_points[i - 1], _points[i]);
    }

    protected override float Move(float seconds)
    {
        _time += seconds;
        var distance = _distances[^1] * (_time >= _duration ? 1 : _time / _duration);
        while (_next < _points.Length - 1 && _distances[_next] < distance)
            _next++;
        var from = _points[_next - 1];
        var to = _points[_next];
        var length = _distances[_next] - _distances[_next - 1];
        _set(length > 0 ? Vector3.Lerp(from, to, (distance - _distances[_next - 1]) / length) : to, to - from);
        return _time - _duration;
    }

    /// <summary>The ends have no outer neighbour, so they get the mirror image of their inner one.</summary>
    private static Vector3[] Subdivide(ReadOnlySpan<Vector3> waypoints)
    {
        Vector3[] controls = [2 * waypoints[0] - waypoints[1], .. waypoints, 2 * waypoints[^1] - waypoints[^2]];
        var points = new Vector3[(waypoints.Length - 1) * Subdivisions + 1];
        for (var i = 0; i < points.Length - 1; i++)
            points[i] = Interpolate(controls.AsSpan(i / Subdivisions, 4), (float)(i % Subdivisions) / Subdivisions);
        points[^1] = waypoints[^1];
        return points;
    }

    private static Vector3 Interpolate(ReadOnlySpan<Vector3> controls, float t)
    {
        var a = controls[0];
        var b = controls[1];
        var c = controls[2];
        var d = controls[3];
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
