namespace MapRoom.Engine.Tweens;

/// <summary>Easing functions from (0, 0) to (1, 1). <see cref="Out"/> is the default.</summary>
public static class Ease
{
    public static float Linear(float t) => t;
    public static float Out(float t) => t * (2 - t);
}
