namespace MapRoom.Engine.Tweens;

/// <summary>Curves from (0, 0) to (1, 1). <see cref="Out"/> is the one used where nothing else is said.</summary>
public static class Ease
{
    public static float Linear(float t) => t;
    public static float Out(float t) => t * (2 - t);
}
