/*
 * Arranges the scenery, sorts it into square cells by world position and writes one set for each
 * cell that holds something. A set starts with an entry for the cell itself, and the things after
 * it refer to that entry by name.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Stands the scenery on the ground, in groups of one cell each.</summary>
public sealed class DecalsFile(string map) : IBakedFile
{
    private const string Templates = "prefabs/map/decals";
    private const float CellSize = 6; // world units
    private static readonly float[] Nowhere = [0, 0, 0], FullSize = [1, 1, 1];

    public string Name => $"configs/map/{map}/decals_layout.json";

    public byte[] Bake(MapPlan plan)
    {
        // Sorting by row and column fixes the order of the sets, so a moved thing doesn't
        // reshuffle the file.
        var cells = Landscape.Arrange(plan).GroupBy(thing => CellOf(plan.Space.ToWorld(thing.place)))
            .OrderBy(cell => cell.Key.Row).ThenBy(cell => cell.Key.Column);
        var sets = cells.Select(cell => Group($"cell_{cell.Key.Column}_{cell.Key.Row}", cell, plan));
        return JsonLines.Write(new DecalsLayoutParameters(Templates, [.. sets]));
    }

    /// <summary>
    /// Rows count southwards, hence the minus. Floor keeps cells equally large around zero, where a
    /// bare cast would merge two: (-3, 7) lies in column -1, row -2.
    /// </summary>
    private static (int Column, int Row) CellOf(Vector2 place) =>
        ((int)MathF.Floor(place.X / CellSize), (int)MathF.Floor(-place.Y / CellSize));

    /// <summary>
    /// The cell's entry has no model, no offset and full size, so the things can keep their world
    /// coordinates.
    /// </summary>
    private static DecalsSet Group(string name, IEnumerable<SceneryThing> things, MapPlan plan) => new(
    [
        new DecalLayout(name, "", "", Nowhere, Nowhere, FullSize),
        .. things.Select((thing, i) => Stand($"{name}_{i}", name, thing, plan.OnGround(thing.place))),
    ]);

    private static DecalLayout Stand(string name, string group, SceneryThing thing, Vector3 place) => new(
        name, thing.model, group, [Round(place.X), Round(place.Y), Round(place.Z)], [0, thing.turn, 0],
        [Round(thing.size), Round(thing.size), Round(thing.size)]);

    private static float Round(float length) => MathF.Round(length, 3);
}
