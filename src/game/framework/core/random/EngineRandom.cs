namespace MapRoom.Framework;

/// <summary>A seeded generator that gives the same sequence on every machine.</summary>
public class EngineRandom(int seed) : BaseObject, IRandom
{
    private const int FloatSteps = 1 << 24;
    private readonly Random _random = new(seed);

    public bool boolean => Between(0, 2) == 0;

    public int Between(int min, int max) => _random.Next(min, max);

    public float Between(float min, float max) => min + (max - min) * _random.Next(FloatSteps + 1) / FloatSteps;
}
