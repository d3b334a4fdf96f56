/*
 * Writes one entry for each province with the places and sizes that the plan's name search found.
 * Places and provinces are matched by index, so both must keep the drawing's order.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Bakes where each province's name stands on the flat map.</summary>
public sealed class NamesFile(string map) : IBakedFile
{
    public string Name => $"map/{map}/names.json";

    public byte[] Bake(MapPlan plan) => JsonLines.Write(new ProvincesNamesLayout([.. plan.Drawing.Provinces.Select((province, i) =>
        Describe(province.id, plan.Names.English[i], plan.Names.Russian[i]))]));

    private static ProvinceNamePlace Describe(int province, NameFootprint english, NameFootprint russian) =>
        new(province, ToPlane(english.middle), ToPlane(russian.middle), english.size, russian.size);

    /// <summary>
    /// Divides out the terrain's scale, then rounds to three decimals; rounding first would let the
    /// scale change the precision.
    /// </summary>
    private static Vector2 ToPlane(Vector2 world) => Vector2.Round(world / MapSpace.TerrainScale * 1000) / 1000;
}
