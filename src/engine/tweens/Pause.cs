namespace MapRoom.Engine.Tweens;

public sealed class Pause(float duration) : Tween
{
    private float _left = duration;

    protected override float Move(float seconds) => -(_left -= seconds);
}
