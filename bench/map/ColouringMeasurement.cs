using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>
/// The cost of recolouring one province. The driver renders asynchronously, so runs of frames with and without recolouring are
/// compared.
/// </summary>
public sealed class ColouringMeasurement(ViewedBattle battle, MapViewerScene scene)
{
    private const int Pairs = 40, Frames = 8, Breslau = 105, Level = 3;

    /// <summary>The median.</summary>
    public double Milliseconds { get; private set; }

    /// <summary>Yields once a frame.</summary>
    public IEnumerator Run()
    {
        scene.Show(Level);
        var costs = new List<double>();
        while (costs.Count < Pairs)
        {
            var start = Stopwatch.GetTimestamp();
            for (var frame = 0; frame < Frames; frame++)
                yield return null;
            var middle = Stopwatch.GetTimestamp();
            for (var frame = 0; frame < Frames; frame++)
            {
                battle.Get<IProvincesColorsRepository>().UpdateProvinceColor(Breslau, new Rgba((float)frame / Frames, 0.5f, 0.5f));
                yield return null;
            }
            costs.Add((Stopwatch.GetElapsedTime(middle) - Stopwatch.GetElapsedTime(start, middle)).TotalMilliseconds / Frames);
        }
        Milliseconds = costs.Order().ElementAt(Pairs / 2);
        Console.WriteLine($"colouring a province: {Milliseconds:0.00} ms");
    }
}
