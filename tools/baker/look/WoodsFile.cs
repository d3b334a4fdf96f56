using System.Numerics;

namespace MapRoom.Baker;

/// <summary>How wooded the ground is. The game prints green what is brighter than middle grey, so the edges are sharp at every zoom.</summary>
public sealed class WoodsFile(string map) : IBakedFile
{
    private const int WoodReach = 16; // pixels of the picture around a tree

    public string Name => $"map/{map}/woods.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        var woods = FindWoods(plan, relief);
        return Picture.Paint(relief.Width, relief.Height, (x, y) =>
            new Vector3(0.46f * (woods[y * relief.Width + x] + 0.7f * Noise.At(x / 11f, y / 11f) + 0.45f * Noise.At(x / 4f, y / 4f))));
    }

    /// <summary>The ground is green where the scenery has trees.</summary>
    private static float[] FindWoods(MapPlan plan, Relief relief)
    {
        var woods = new float[relief.Width * relief.Height];
        var scale = (float)relief.Width / plan.Drawing.Width;
        foreach (var tree in plan.Scenery.Where(thing => thing.IsTree))
            AddWood(woods, relief, (int)(tree.place.X * scale), (int)(tree.place.Y * scale));
        return woods;
    }

    private static void AddWood(float[] woods, Relief relief, int x, int y)
    {
        for (var j = Math.Max(0, y - WoodReach); j < Math.Min(relief.Height, y + WoodReach); j++)
            for (var i = Math.Max(0, x - WoodReach); i < Math.Min(relief.Width, x + WoodReach); i++)
            {
                var nearness = MathF.Max(0, 1 - ((i - x) * (i - x) + (j - y) * (j - y)) / (float)(WoodReach * WoodReach));
                woods[j * relief.Width + i] = MathF.Min(1, woods[j * relief.Width + i] + 0.8f * nearness * nearness);
            }
    }
}
