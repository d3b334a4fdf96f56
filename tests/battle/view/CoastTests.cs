/*
 * Checks two helpers for the water: the curve of a sea route, which must avoid land, and the
 * packing of shore distances into the bytes of a texel.
 */
using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class CoastTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_sea_route_bends_away_from_the_land(int landSide)
    {
        // The straight way lies on the X axis with land on one side of it, so the middle point
        // must have moved to the other side.
        var line = SeaRouteCurve.Find(new SeaRouteLine(1, 2, Vector2.Zero, new Vector2(4, 0)), place => place.Y * landSide > 0);
        Assert.True(line[line.Length / 2].Y * landSide < 0);
    }

    [Theory]
    [InlineData(0.3f, 0.02f)]
    [InlineData(-9.5f, 0.1f)]
    [InlineData(-120, 0.4f)]
    public void Eight_bits_keep_the_distance_finest_near_the_shore(float distance, float tolerance)
    {
        var texel = CoastTexels.Pack([(Half)distance], woods: [new(77, 77, 77)])[0];
        // Unpacks the distance: 128 is the zero of each colour byte, and Steps weighs the three
        // differences. Alpha carries the woods value untouched.
        var steps = new Vector3(texel.R, texel.G, texel.B) - new Vector3(128);
        Assert.Equal(distance, Vector3.Dot(steps, CoastTexels.Steps), tolerance);
        Assert.Equal(77, texel.A);
    }
}
