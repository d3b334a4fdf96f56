using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>What a new colour for one province costs. The driver paints whenever it likes, so whole frames with and without it are compared.</summary>
public sealed class ColouringMeasurement(ViewedBattle battle, MapViewerScene scene)
{
    private const int Colourings = 200, Breslau = 105, Level = 3;

    /// <summary>The median.</summary>
    public double Milliseconds { get; private set; }

    /// <summary>Yields once a frame.</summary>
    public IEnumerator Run()
    {
        scene.Show(Level);
        var costs = new List<double>();
        for (var i = 0; i < Colourings; i++)
        {
            var start = Stopwatch.GetTimestamp();
            yield return null;
            var middle = Stopwatch.GetTimestamp();
            battle.Get<IProvincesColorsRepository>().UpdateProvinceColor(Breslau, new Rgba((float)i / Colourings, 0.5f, 0.5f));
            yield return null;
            costs.Add((Stopwatch.GetElapsedTime(middle) - Stopwatch.GetElapsedTime(start, middle)).TotalMilliseconds);
        }
        Milliseconds = costs.Order().ElementAt(Colourings / 2);
        Console.WriteLine($"colouring a province: {Milliseconds:0.00} ms");
    }
}
