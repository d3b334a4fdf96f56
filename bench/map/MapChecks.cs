/*
 * Compares screen pictures and counts allocations in a script that advances one step a frame. Run
 * waits first, then visits the five zoom levels, and at last steps through CheckPainting, which
 * changes a province's owner several times and compares the outcome with a freshly initialised
 * terrain. The script has to be resumed after a frame has been drawn, because readScreen takes the
 * picture as it is at that moment. Results go through Report, and one bad result is enough to set
 * HasFailed.
 */
using Microsoft.Xna.Framework;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>
/// Flies through all zoom levels and checks that a resting camera renders the same image twice (except for water), that incremental
/// painting matches a full repaint, and that an idle frame allocates nothing.
/// </summary>
public sealed class MapChecks(ViewedBattle battle, MapViewerScene scene, Func<Color[]> readScreen)
{
    private const int Levels = 5, FramesOfRest = 30, FramesOfNames = 500, Shine = 8, Conquered = 105;

    public bool HasFailed { get; private set; }

    /// <summary>Yields once a frame.</summary>
    public IEnumerator Run()
    {
        for (var frame = 0; frame < FramesOfNames; frame++)
            yield return null;
        for (var level = 0; level < Levels; level++)
        {
            var isThere = false;
            battle.Get<IMapViewCamera>().SetZoomLevel((MapViewCameraZoomLevel)level, () => isThere = true);
            while (!isThere)
                yield return null;
            for (var frame = 0; frame < FramesOfRest; frame++)
                yield return null;
            // The counter only grows, so the difference is what this thread allocated during the
            // 30 frames. The message is built and the screen read after the second reading, as
            // both allocate.
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            for (var frame = 0; frame < FramesOfRest; frame++)
                yield return null;
            allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
            Report($"level {level + 1} allocates {allocated} bytes in {FramesOfRest} frames", allocated == 0);
            var before = readScreen();
            yield return null;
            Report($"level {level + 1} rests", AreAlike(before, readScreen()));
        }
        // The caller only calls MoveNext and ignores what is yielded, so the inner script is
        // stepped by hand.
        for (var painting = CheckPainting(); painting.MoveNext();)
            yield return null;
    }

    private IEnumerator CheckPainting()
    {
        scene.Show(4);
        // Conquests 0, 2 and 4 go to Poland, and 1, 3 and 5 to Germany, so the province ends up
        // German.
        for (var conquest = 0; conquest < 6; conquest++)
        {
            ChangeOwner(conquest % 2 == 0 ? Poland : Germany);
            for (var frame = 0; frame < 3; frame++)
                yield return null;
        }
        var pieces = readScreen();
        battle.Get<MapTerrain>().InitializeForMapZoomLevel(MapViewCameraZoomLevel.X4View2DPolitical, 0, 0);
        yield return null;
        yield return null;
        Report("pieces look like the whole", AreAlike(pieces, readScreen()));
    }

    private void ChangeOwner(int country)
    {
        var rules = battle.Get<IBattle>();
        // The battle changes first, because the renderers are then synchronised with it.
        rules.OccupyProvince(Conquered, rules.GetPlayer(country)!);
        foreach (var renderer in battle.Get<IReadOnlyList<IMapProvinceElementsRenderer>>())
            renderer.SyncProvinceElementsWithBattle(Conquered, rules);
    }

    /// <summary>Water may move, and shines through thin lines and the smoothed shore: the more, the longer a frame takes.</summary>
    private bool AreAlike(Color[] one, Color[] other)
    {
        var width = battle.Get<Engine.Graphics.Screen>().Width;
        // Blue is left out. Differences of 5 in red and 3 in green sum to 8 and pass; 5 and 4
        // fail, unless both pictures have water at or beside the pixel.
        for (var i = 0; i < one.Length; i++)
            if (Math.Abs(one[i].R - other[i].R) + Math.Abs(one[i].G - other[i].G) > Shine
                && !(IsByWater(one, i, width) && IsByWater(other, i, width)))
                return false;
        return true;
    }

    private static bool IsByWater(Color[] picture, int pixel, int width)
    {
        // For pixel 5 and width 1280 the row above starts at -1275; the clamped bounds then leave
        // the inner loop empty instead of indexing outside the picture.
        for (var row = pixel - width; row <= pixel + width; row += width)
            for (var i = Math.Max(row - 1, 0); i <= Math.Min(row + 1, picture.Length - 1); i++)
                if (IsWater(picture[i]))
                    return true;
        return false;
    }

    private static bool IsWater(Color colour) => colour.B >= colour.R;

    private void Report(string what, bool isGood)
    {
        HasFailed |= !isGood;
        (isGood ? Console.Out : Console.Error).WriteLine($"{(isGood ? "good" : "BAD ")}  {what}");
    }
}
