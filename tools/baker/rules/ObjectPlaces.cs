using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Finds the places of a province's troops and port.</summary>
public static class ObjectPlaces
{
    public static ProvinceObjectsLayout Of(DrawnProvince province, MapPlan plan) => new(
        troopsIconsLocation: new(plan.OnGround(province.troops), new Vector3(0, FacingOf(province), 0)),
        portIconsLocation: new(plan.OnGround(province.port ?? province.troops)));

    /// <summary>Figures look to the south, each a little aside, or they would stand like a printed pattern.</summary>
    private static float FacingOf(DrawnProvince province) => province.id * 47 % 71 - 35;
}
