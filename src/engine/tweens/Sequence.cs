namespace MapRoom.Engine.Tweens;

/// <summary>Runs tweens one after another.</summary>
public sealed class Sequence(params Tween[] parts) : Tween
{
    protected override float Move(float seconds)
    {
        foreach (var part in parts)
        {
            seconds = part.Advance(seconds);
            if (!part.IsDone)
                return -1;
        }
        return seconds;
    }
}
