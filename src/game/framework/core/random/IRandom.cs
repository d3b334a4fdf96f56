namespace MapRoom.Framework;

/// <summary>The random source of the rules. Visuals use <see cref="ILookRandom"/>, or the frame rate would change the game.</summary>
public interface IRandom
{
    /// <summary>From min to max, max excluded; min when both are equal.</summary>
    int Between(int min, int max);

    /// <summary>From min to max, both included.</summary>
    float Between(float min, float max);

    bool boolean { get; }
}
