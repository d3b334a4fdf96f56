using System.Numerics;
using MapRoom.World;

namespace MapRoom.Baker;

/// <summary>Finds the places of a province's troops and of the signs for its kinds.</summary>
public sealed class ObjectPlaces(MapPlan plan)
{
    private const float RowBelowTroops = 46, Gap = 16, DockBesidePort = 16; // map pixels

    private enum Sign { Capital, Key, Strategical, Armed, Airfield, Resources }

    public ProvinceObjectsLayout Of(DrawnProvince province)
    {
        var port = province.port ?? province.signs;
        return new ProvinceObjectsLayout(
            troopsIconsLocation: Place(province.troops) with { object3dModeRotation = new Vector3(0, FacingOf(province), 0) },
            portIconsLocation: Place(port),
            dockIconsLocation: Place(port + DockBesidePort * Vector2.Normalize(province.troops - port)),
            keyIconsLocation: Place(PlaceOf(Sign.Key, province)),
            capitalIconsLocation: Place(PlaceOf(Sign.Capital, province)),
            strategicalIconsLocation: Place(PlaceOf(Sign.Strategical, province)),
            airfieldIconsLocation: Place(PlaceOf(Sign.Airfield, province)),
            armedIconPosition: plan.Space.ToPlane(PlaceOf(Sign.Armed, province)),
            resourcesIconPosition: plan.Space.ToPlane(PlaceOf(Sign.Resources, province)));
    }

    /// <summary>The signs stand in one row below the troops and the town's name.</summary>
    private static Vector2 PlaceOf(Sign sign, DrawnProvince province) =>
        province.troops + new Vector2(((int)sign - (int)Sign.Resources / 2f) * Gap, RowBelowTroops);

    /// <summary>Figures look to the south, each a little aside, or they would stand like a printed pattern.</summary>
    private static float FacingOf(DrawnProvince province) => province.id * 47 % 71 - 35;

    private ProvinceObjectLocation Place(Vector2 pixel) => new(plan.OnGround(pixel));
}
