using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Finds arrows whose head a marker hides. Without its head an arrow does not tell where it leads.</summary>
public static class ArrowSight
{
    /// <summary>How far an arrow may draw back from a marker, as a fraction of its length, and in what steps.</summary>
    private const float ShortestPart = 0.4f, ShorteningStep = 0.02f;

    /// <summary>For the flat map.</summary>
    public static bool IsHeadHidden(in ArrowCourse course, MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        var head = course.At(course.Length - ArrowCourse.Head * course.Width / 2);
        var pixel = frame.ToScreen(new Vector3(head.X, 0, head.Y));
        foreach (var marker in markers)
            if (marker.Covers(pixel))
                return true;
        return false;
    }

    /// <summary>In the near levels the target's marker floats north of its base, where the arrows from there end.</summary>
    public static ArrowCourse StopAt(in MarkerBox marker, CommandArrow arrow, in ArrowCourse course, MapFrame frame)
    {
        for (var part = 1f; part > ShortestPart; part -= ShorteningStep)
            if (!marker.Covers(GetTip(arrow, course.Grow(part), frame)))
                return course.Grow(part);
        return course;
    }

    private static Vector2 GetTip(CommandArrow arrow, in ArrowCourse course, MapFrame frame)
    {
        var end = course.At(course.Length);
        return frame.ToScreen(new Vector3(end.X, (arrow.destinationCenter.Y + ArrowCourse.OverGround) * frame.Look.relief, end.Y));
    }
}
