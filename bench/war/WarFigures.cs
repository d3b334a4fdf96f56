using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>
/// Watches all wars of one scenario and gives some rows of the table. For more rows derive from it and add the class to
/// <see cref="WarMeasurement"/>.
/// </summary>
internal abstract class WarFigures
{
    /// <summary>Before the first move: the time to subscribe to the war's events.</summary>
    public virtual void BeginWar(ComputerWar war)
    {
    }

    /// <summary>Everybody has moved in this turn, and the next one has begun.</summary>
    public virtual void EndTurn(ComputerWar war, int turn)
    {
    }

    /// <summary>After the last war.</summary>
    public abstract IEnumerable<WarRow> GetRows();

    /// <summary>NaN for an empty sequence.</summary>
    protected static double Median(IEnumerable<double> values) =>
        values.Order().ToArray() is { Length: > 0 } sorted ? sorted[sorted.Length / 2] : double.NaN;
}
