using System.Numerics;
using MapRoom.Framework;

namespace MapRoom.Baker;

/// <summary>
/// Finds a place for each province's name below its troops, so that neither a base nor a marker covers it. Buildings are
/// avoided; trees that would stand on a name are left out of the scenery. All lengths are world units.
/// </summary>
public sealed class NamePlaces
{
    private const float LetterWidth = 0.15f, HalfHeight = 0.13f, BelowTroops = 0.6f;
    private const float RoomForBuildings = 0.22f, RoomForNature = 0.12f;
    private static readonly Vector2[] Shifts =
        [.. from below in Enumerable.Range(0, 5) from aside in Enumerable.Range(-4, 9) select new Vector2(aside * 0.22f, below * -0.12f - BelowTroops)];

    private readonly MapSpace _space;
    private readonly Vector2[] _buildings;

    public NamePlaces(MapPlan plan, ProvincesLocalizationConfig names)
    {
        _space = plan.Space;
        _buildings = [.. plan.Scenery.Where(thing => !thing.IsNature).Select(thing => _space.ToWorld(thing.place))];
        var byProvince = names.provinces.ToDictionary(province => province.id);
        English = Array.ConvertAll(plan.Drawing.Provinces, province => FindPlace(byProvince[province.id].english, province));
        Russian = Array.ConvertAll(plan.Drawing.Provinces, province => FindPlace(byProvince[province.id].russian, province));
    }

    /// <summary>In the order of the drawing's provinces.</summary>
    public (string Name, Vector2 Place)[] English { get; }
    public (string Name, Vector2 Place)[] Russian { get; }

    public bool LeaveRoomFor(SceneryThing thing) => !thing.IsNature
        || !English.Concat(Russian).Any(name => Covers(name.Name, name.Place, _space.ToWorld(thing.place), RoomForNature));

    private (string Name, Vector2 Place) FindPlace(string name, DrawnProvince province)
    {
        var troops = _space.ToWorld(province.troops);
        return (name, troops + Shifts.MinBy(shift => 1.5f * shift.Length() + _buildings.Count(building => Covers(name, troops + shift, building, RoomForBuildings))));
    }

    /// <summary>Things stand up, so they cover what lies north of their foot.</summary>
    private static bool Covers(string name, Vector2 middle, Vector2 thing, float size) =>
        MathF.Abs(thing.X - middle.X) < name.Length * LetterWidth / 2 + size && MathF.Abs(thing.Y + size / 2 - middle.Y) < HalfHeight + size;
}
