/*
 * Searches a fixed grid of shifts and sizes around a wished place for each province and keeps the
 * cheapest footprint. The constructor does all the work: it collects troops and harbours, places
 * the English names, then the Russian ones, which wish for the English places. Names are placed in
 * province order, and each avoids only those already placed in its own language. The plan's
 * drawing, space, scenery, heights and province lookup must therefore be ready before
 * construction. Afterwards the footprints serve to tell which scenery would hide a name.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Finds a place and a size for each province's name: within the province, near its town, and clear of bases, markers and other
/// names. The cheapest candidate on a grid wins. All lengths are world units.
/// </summary>
public sealed class NamePlaces
{
    private const float GridStep = 0.04f, BelowTown = 0.33f, BelowTroops = 0.55f, Neighbourhood = 4;
    /// <summary>
    /// GridReach counts steps, so a name can move 34 * 0.04 = 1.36 units each way along both axes.
    /// </summary>
    private const int GridReach = 34, CommonSigns = 4;
    private const float RoomForBuildings = 0.2f, RoomForNature = 0.14f;

    /// <summary>Costs, counted in units of distance from the wished place.</summary>
    private const float ForeignLand = 30, Hidden = 20, Water = 2.5f, MiddleAbroad = 3, Shrinking = 2, SignsAstray = 0.4f;
    private const float OnBorder = 2, Uneven = 2.5f, FromTroops = 0.4f, Crowded = 0.5f, SignsHidden = 1.2f, UnderHarbour = 1.5f;

    /// <summary>
    /// Runs from large to small: at equal cost the earlier candidate stays, which favours the
    /// larger name.
    /// </summary>
    private static readonly float[] Sizes = [1, 0.9f, 0.8f, 0.7f, 0.6f, 0.52f];
    /// <summary>
    /// Corners of a box around a letter, used to notice a border that is close but not yet crossed.
    /// </summary>
    private static readonly Vector2[] BorderRoom = [new(0.13f, 0.12f), new(-0.13f, 0.12f), new(0.13f, -0.12f), new(-0.13f, -0.12f)];
    private static readonly Vector2 MarkerRoom = new(0, 0.12f), SlopeSpan = new(0, 0.2f);
    /// <summary>
    /// 69 x 69 = 4761 shifts, tried at each of the six sizes, so anything done per candidate is
    /// costly.
    /// </summary>
    private static readonly Vector2[] Shifts =
    [
        .. from north in Enumerable.Range(-GridReach, 2 * GridReach + 1)
           from east in Enumerable.Range(-GridReach, 2 * GridReach + 1)
           select new Vector2(east, north) * GridStep,
    ];

    private readonly MapPlan _plan;
    /// <summary>
    /// Troops as they stand on the ground: X and Z span the map and Y is the height.
    /// </summary>
    private readonly Vector3[] _troops;
    private readonly Vector2[] _harbours;

    public NamePlaces(MapPlan plan, ProvincesLocalizationConfig names)
    {
        _plan = plan;
        _troops = Array.ConvertAll(plan.Drawing.Provinces, province => plan.OnGround(province.troops));
        _harbours = [.. plan.Scenery.Where(thing => thing.Kind is "crane" or "dock").Select(thing => plan.Space.ToWorld(thing.place))];
        // Each province of the drawing needs an entry here: a missing id throws at the lookup, a
        // duplicate one right away.
        var byProvince = names.provinces.ToDictionary(province => province.id);
        English = PlaceAll(id => byProvince[id].english, WishedPlace);
        // Must follow the English pass, whose results it reads. Starting there keeps a name near
        // the same spot in both languages.
        Russian = PlaceAll(id => byProvince[id].russian, index => English[index].middle);
    }

    /// <summary>In the order of the drawing's provinces.</summary>
    public NameFootprint[] English { get; }
    public NameFootprint[] Russian { get; }

    public bool AreHiddenBy(SceneryThing thing) =>
        English.Concat(Russian).Any(name => IsHidden(name, _plan.Space.ToWorld(thing.place), thing));

    /// <summary>Trees make room for signs at run time, since only the scenario knows where there are any.</summary>
    private static bool IsHidden(NameFootprint name, Vector2 place, SceneryThing thing) => thing.IsNature
        ? Covers(name, place, RoomForNature)
        : Covers(name, place, RoomForBuildings * thing.size) || Covers(SignsOf(name), place, RoomForBuildings * thing.size);

    /// <summary>Things stand up, so they cover what lies north of their foot.</summary>
    private static bool Covers(NameFootprint name, Vector2 thing, float radius) =>
        name.Overlaps(thing + new Vector2(0, radius / 4), new Vector2(radius * 1.25f));

    /// <summary>A sign is about as wide as two letters.</summary>
    private static NameFootprint SignsOf(NameFootprint name) =>
        name with { middle = name.middle - new Vector2(0, GroundSignsView.BelowName * name.size), letters = 2 * CommonSigns };

    /// <summary>
    /// South is negative y, so both offsets put the name below its anchor. A province without a
    /// town falls back to its troops, with a wider gap.
    /// </summary>
    private Vector2 WishedPlace(int index) => _plan.Drawing.Provinces[index].town is { } town
        ? _plan.Space.ToWorld(town) - new Vector2(0, BelowTown)
        : _plan.Space.ToWorld(_plan.Drawing.Provinces[index].troops) - new Vector2(0, BelowTroops);

    private NameFootprint[] PlaceAll(Func<int, string> nameOf, Func<int, Vector2> wishOf)
    {
        List<NameFootprint> placed = [];
        // The list grows during the loop, so reordering the provinces can change where names land.
        foreach (var (index, province) in _plan.Drawing.Provinces.Index())
            placed.Add(FindPlace(nameOf(province.id).Length, province, wishOf(index), placed));
        return [.. placed];
    }

    private NameFootprint FindPlace(int letters, DrawnProvince province, Vector2 wish, List<NameFootprint> placed)
    {
        // Distance is measured from the wish, not from the candidate. A candidate lies at most
        // 1.92 units away, at the grid's corner, so a radius of 4 leaves about 2 units for the
        // name's own extent. A larger grid needs a larger neighbourhood.
        var troops = Array.FindAll(_troops, other => Vector2.Distance(new Vector2(other.X, other.Z), wish) < Neighbourhood);
        var ownTroops = _plan.Space.ToWorld(province.troops);
        var others = placed.FindAll(other => Vector2.Distance(other.middle, wish) < Neighbourhood);
        var best = default(NameFootprint);
        var leastCost = float.MaxValue;
        foreach (var size in Sizes)
            foreach (var shift in Shifts)
            {
                var name = new NameFootprint(wish + shift, letters, size);
                // The cheap part of the cost: a shift of (0.4, 0.3) at size 0.8 costs 0.5 + 2 *
                // 0.2 = 0.9, plus 0.4 for each unit between name and troops.
                var cost = shift.Length() + Shrinking * (1 - size) + FromTroops * Vector2.Distance(name.middle, ownTroops);
                // The costly terms are computed only if the cheap part alone still beats the best.
                // This loses no winner as long as no term is negative; a bonus would break it.
                if (cost < leastCost && (cost += CostOfGround(name, province.id) + CostOfCover(name, troops, others)) < leastCost)
                {
                    best = name;
                    leastCost = cost;
                }
            }
        return best;
    }

    /// <summary>
    /// Foreign land counts twice: a flat 30 as soon as one letter touches it, and a share for each
    /// such letter. One of five spine points abroad on land costs 30 + 30 / 5 = 36, far more than
    /// any shift on the grid.
    /// </summary>
    private float CostOfGround(NameFootprint name, int province) =>
        (IsAbroad(name.middle, province) ? MiddleAbroad : 0)
        + (name.spine.Any(letter => IsForeignLand(letter, province)) ? ForeignLand : 0)
        + name.spine.Average(letter => CostOfLetter(letter, province))
        + Uneven * (name.spine.Max(_plan.Heights.HeightAt) - name.spine.Min(_plan.Heights.HeightAt))
        + Uneven * name.spine.Average(FallToNorth)
        + SignsOf(name).spine.Average(sign => IsForeignLand(sign, province) ? SignsAstray : 0);

    /// <summary>A slope that faces away from the camera foreshortens the letters.</summary>
    private float FallToNorth(Vector2 place) =>
        MathF.Max(0, _plan.Heights.HeightAt(place - SlopeSpan) - _plan.Heights.HeightAt(place + SlopeSpan));

    /// <summary>
    /// The order matters: foreign land is abroad too, so it is tested first, and what remains
    /// abroad is water. The border is looked for only around letters inside the province.
    /// </summary>
    private float CostOfLetter(Vector2 letter, int province) =>
        IsForeignLand(letter, province) ? ForeignLand
        : IsAbroad(letter, province) ? Water
        : Array.Exists(BorderRoom, room => IsAbroad(letter + room, province)) ? OnBorder
        : 0;

    /// <summary>
    /// Troops and earlier names that cover the name cost most. The second count repeats the test
    /// with the name 0.12 further south, so that a narrow miss still costs a little. The last two
    /// weigh the row of signs below the name, which matters less than the name itself.
    /// </summary>
    private float CostOfCover(NameFootprint name, Vector3[] troops, List<NameFootprint> others) =>
        Hidden * (CountHiding(name, troops) + others.Count(other => name.Overlaps(other.middle, other.half)))
        + Crowded * CountHiding(name with { middle = name.middle - MarkerRoom }, troops)
        + UnderHarbour * _harbours.Count(harbour => Covers(name, harbour, RoomForNature))
        + SignsHidden * _harbours.Count(harbour => Covers(SignsOf(name), harbour, RoomForNature))
        + SignsHidden * CountHiding(SignsOf(name), troops);

    private int CountHiding(NameFootprint name, Vector3[] troops) => troops.Count(place => name.IsHiddenBy(place, _plan.Heights));

    /// <summary>
    /// True for water and the margin as well as for other provinces.
    /// </summary>
    private bool IsAbroad(Vector2 place, int province) => _plan.ProvinceAt(place) != province;

    /// <summary>The margin beyond the map's edge counts as foreign.</summary>
    private bool IsForeignLand(Vector2 place, int province) =>
        _plan.ProvinceAt(place) is var below && below != province && (below <= 0 || _plan.Drawing.IsLand(below));
}
