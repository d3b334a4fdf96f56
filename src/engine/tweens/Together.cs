namespace MapRoom.Engine.Tweens;

/// <summary>All at once; done with the longest.</summary>
public sealed class Together(params Tween[] parts) : Tween
{
    protected override float Move(float seconds)
    {
        var left = seconds;
        foreach (var part in parts)
            left = Math.Min(left, part.Advance(seconds));
        return Array.TrueForAll(parts, static part => part.IsDone) ? left : -1;
    }
}
