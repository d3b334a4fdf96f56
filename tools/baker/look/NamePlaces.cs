using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Finds a place for each province's name below its troops: clear of bases, markers and buildings, and within the province as
/// far as it has room. Trees that would stand on a name are left out of the scenery. All lengths are world units.
/// </summary>
public sealed class NamePlaces
{
    private const float LetterWidth = 0.15f, HalfHeight = 0.13f, BelowTroops = 0.6f;
    private const float RoomForBuildings = 0.22f, RoomForNature = 0.12f, RoomForTroops = 0.52f;
    private const float CostOfWay = 1.5f, CostOfBuilding = 1, CostOfTroops = 3, CostOfForeignGround = 1.2f;
    private static readonly Vector2[] Shifts =
    [
        .. from below in Enumerable.Range(0, 6)
           from aside in Enumerable.Range(-6, 13)
           select new Vector2(aside * 0.2f, below * -0.12f - BelowTroops),
    ];

    private readonly MapPlan _plan;
    private readonly Vector2[] _buildings;
    private readonly Vector2[] _troops;

    public NamePlaces(MapPlan plan, ProvincesLocalizationConfig names)
    {
        _plan = plan;
        _buildings = [.. plan.Scenery.Where(thing => !thing.IsNature).Select(thing => plan.Space.ToWorld(thing.place))];
        _troops = Array.ConvertAll(plan.Drawing.Provinces, province => plan.Space.ToWorld(province.troops));
        var byProvince = names.provinces.ToDictionary(province => province.id);
        English = Array.ConvertAll(plan.Drawing.Provinces, province => FindPlace(byProvince[province.id].english, province));
        Russian = Array.ConvertAll(plan.Drawing.Provinces, province => FindPlace(byProvince[province.id].russian, province));
    }

    /// <summary>In the order of the drawing's provinces.</summary>
    public (string Name, Vector2 Place)[] English { get; }
    public (string Name, Vector2 Place)[] Russian { get; }

    public bool AreHiddenBy(SceneryThing thing) => English.Concat(Russian).Any(name =>
        IsHidden(name.Name, name.Place, _plan.Space.ToWorld(thing.place), thing.IsNature));

    /// <summary>Trees make room for signs in the game, which knows where the scenario has any.</summary>
    private static bool IsHidden(string name, Vector2 middle, Vector2 thing, bool isNature) => isNature
        ? Covers(name, middle, thing, RoomForNature)
        : Covers(name, middle, thing, RoomForBuildings) || Covers(GroundSignsView.RowWidth, middle - new Vector2(0, GroundSignsView.BelowName), thing, RoomForBuildings);

    private (string Name, Vector2 Place) FindPlace(string name, DrawnProvince province)
    {
        var troops = _plan.Space.ToWorld(province.troops);
        return (name, troops + Shifts.MinBy(shift => CostOfWay * shift.Length() + CostOf(name, troops + shift, province.id)));
    }

    private float CostOf(string name, Vector2 place, int province)
    {
        var half = new Vector2(name.Length * LetterWidth / 2, 0);
        return CostOfBuilding * _buildings.Count(building => Covers(name, place, building, RoomForBuildings))
            + CostOfTroops * _troops.Count(troops => Covers(name, place, troops, RoomForTroops))
            + CostOfForeignGround * new[] { place - half, place, place + half }.Count(point => _plan.ProvinceAt(point) != province);
    }

    private static bool Covers(string name, Vector2 middle, Vector2 thing, float size) => Covers(name.Length * LetterWidth, middle, thing, size);

    /// <summary>Things stand up, so they cover what lies north of their foot.</summary>
    private static bool Covers(float width, Vector2 middle, Vector2 thing, float size) =>
        MathF.Abs(thing.X - middle.X) < width / 2 + size && MathF.Abs(thing.Y + size / 2 - middle.Y) < HalfHeight + size;
}
