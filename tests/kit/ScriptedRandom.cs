namespace MapRoom.Tests.Kit;

/// <summary>Shows the draws that a test has written down, in their order, then those of a seed.</summary>
public sealed class ScriptedRandom(int seed = 1) : ILookRandom
{
    private readonly Queue<double> _draws = new();
    private readonly EngineRandom _rest = new(seed);

    public bool boolean => _draws.TryDequeue(out var draw) ? draw != 0 : _rest.boolean;

    public ScriptedRandom Then(params double[] draws)
    {
        foreach (var draw in draws)
            _draws.Enqueue(draw);
        return this;
    }

    /// <summary>The maximum of whole numbers is never drawn.</summary>
    public int Between(int min, int max) => _draws.TryDequeue(out var draw) ? (int)Checked(draw, min, max - 1) : _rest.Between(min, max);

    public float Between(float min, float max) => _draws.TryDequeue(out var draw) ? (float)Checked(draw, min, max) : _rest.Between(min, max);

    private static double Checked(double draw, double min, double max) => draw >= min && draw <= max
        ? draw
        : throw new InvalidOperationException($"The script says {draw} where a number from {min} to {max} is drawn");
}
