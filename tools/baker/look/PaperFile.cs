using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Prints the paper of the map: colours for low land, hills, mountains and woods.</summary>
public sealed class PaperFile(string map) : IBakedFile
{
    private const int WoodReach = 16; // pixels of the picture around a tree
    private static readonly (float Tone, Vector3 Ink)[] Kinds =
    [
        (0, Picture.Ink("#cfcfa3")), (6, Picture.Ink("#d6d2aa")), (26, Picture.Ink("#dfd6b4")),
        (80, Picture.Ink("#d8bd8c")), (170, Picture.Ink("#b58f63")), (256, Picture.Ink("#a98660")),
    ];
    private static readonly Vector3 Wood = Picture.Ink("#9fae7b");

    public string Name => $"map/{map}/paper.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        var woods = FindWoods(plan, relief);
        return Picture.Paint(relief.Width, relief.Height, (x, y) =>
        {
            var wood = woods[y * relief.Width + x] + 0.7f * Noise.At(x / 11f, y / 11f) + 0.45f * Noise.At(x / 4f, y / 4f);
            var ink = Vector3.Lerp(InkAt(relief.At(x, y)), Wood, 0.6f * Math.Clamp((wood - 0.92f) * 3, 0, 1));
            return ink * (0.95f + 0.06f * Noise.At(x / 30f, y / 30f) + 0.04f * Noise.At(x / 2.3f, y / 2.3f));
        });
    }

    private static Vector3 InkAt(float tone)
    {
        var i = 0;
        while (Kinds[i + 1].Tone < tone)
            i++;
        return Vector3.Lerp(Kinds[i].Ink, Kinds[i + 1].Ink, (tone - Kinds[i].Tone) / (Kinds[i + 1].Tone - Kinds[i].Tone));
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
