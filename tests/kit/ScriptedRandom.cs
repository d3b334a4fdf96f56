namespace MapRoom.Tests.Kit;

/// <summary>Returns the scripted values in order, then those of a seeded generator.</summary>
public sealed class ScriptedRandom(int seed = 1) : ILookRandom
{
    private readonly Queue<double> _draws = new();
    private readonly EngineRandom _whileLoading = new(seed), _afterScript = new(seed);

    /// <summary>While paused (a battle is loading), neither the script nor the seeded sequence is consumed.</summary>
    public bool IsPaused { get; set; }

    public bool boolean => TryTake(out var draw) ? draw != 0 : seeded.boolean;

    private EngineRandom seeded => IsPaused ? _whileLoading : _afterScript;

    public ScriptedRandom Then(params double[] draws)
    {
        foreach (var draw in draws)
            _draws.Enqueue(draw);
        return this;
    }

    /// <summary>The maximum is exclusive.</summary>
    public int Between(int min, int max) => TryTake(out var draw) ? (int)Checked(draw, min, max - 1) : seeded.Between(min, max);

    public float Between(float min, float max) => TryTake(out var draw) ? (float)Checked(draw, min, max) : seeded.Between(min, max);

    private bool TryTake(out double draw)
    {
        draw = 0;
        return !IsPaused && _draws.TryDequeue(out draw);
    }

    private static double Checked(double draw, double min, double max) => draw >= min && draw <= max
        ? draw
        : throw new InvalidOperationException($"The scripted value {draw} is outside the requested range {min} to {max}");
}
