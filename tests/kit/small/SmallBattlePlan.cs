/*
 * Collects the starting state of a small battle and turns it into assets when the battle begins.
 * The fluent methods only edit the province settings, alliances and wars held here, and each
 * returns the same plan, so calls apply in the order written. `Begin` then writes the scenario and
 * the relations into `Assets` and hands the whole plan to a new `SmallBattle`. Edits to provinces,
 * alliances or wars must therefore come before `Begin`.
 */
namespace MapRoom.Tests.Kit;

/// <summary>
/// What a small battle begins with. By default the Reds (the user) and the Blues are at war, the Greens want peace, nobody
/// has troops, and computer players pass their turns.
/// <code>
/// using var battle = new SmallBattlePlan()
///     .Put(4, TroopsUnitType.Infantry, Place.RedBorder)
///     .Change(Place.BlueBorder, province => province with { armed = true })
///     .Begin();
/// </code>
/// </summary>
public sealed class SmallBattlePlan
{
    /// <summary>
    /// The second argument of `Range` is a count, not a last id, so the ids end at `EastSea` only
    /// while `RedPort` is 1.
    /// </summary>
    private readonly Dictionary<int, ProvincePropertiesSettings> _provinces = Enumerable.Range(Place.RedPort, Place.EastSea)
        .ToDictionary(id => id, Describe);
    /// <summary>
    /// A country without allies still needs a group of its own, because wars are declared between
    /// positions in this list.
    /// </summary>
    private readonly List<int[]> _alliances = [[Nation.Red], [Nation.Blue], [Nation.Green]];
    /// <summary>
    /// Holds country ids, which become alliance positions only in `Begin`, so `Allied` may reorder
    /// the groups after a war was added.
    /// </summary>
    private readonly List<(int, int)> _wars = [(Nation.Red, Nation.Blue)];

    public MemoryAssets Assets { get; } = SmallBattleAssets.Create();

    public SmallBattleConfig Config { get; set; } = new();

    public ScriptedRandom Dice { get; init; } = new();

    public ScriptedWindows Windows { get; } = new();

    public SeaRouteSettings SeaRoute { get; set; } = new(Place.RedPort, Place.BluePort, [Place.MiddleSea]);

    public BattleLayers Layers { get; set; } = BattleLayers.Rules;

    /// <summary>What a test binds after the installers of the layers.</summary>
    public List<IInstaller> Installers { get; } = [];

    /// <summary>For failure tests: logged errors are collected in the battle's Errors instead of failing the test.</summary>
    public bool MayFail { get; set; }

    /// <summary>
    /// Sets the total instead of adding to it: 4 infantry and then 2 infantry in one province leave
    /// 2. Totals of other types stay, so calls with different types build a mixed army. A type not
    /// named in the switch counts as battleships.
    /// </summary>
    public SmallBattlePlan Put(int count, TroopsUnitType type, int provinceId) => Change(provinceId, province => type switch
    {
        TroopsUnitType.Infantry => province with { infantryTotal = count },
        TroopsUnitType.EliteInfantry => province with { eliteTotal = count },
        TroopsUnitType.Motorized => province with { motorizedTotal = count },
        TroopsUnitType.Tanks => province with { tanksTotal = count },
        TroopsUnitType.FieldArtillery => province with { fieldArtilleryTotal = count },
        TroopsUnitType.RocketArtillery => province with { rocketArtilleryTotal = count },
        TroopsUnitType.Bomber => province with { bombersTotal = count },
        TroopsUnitType.Fighter => province with { fightersTotal = count },
        TroopsUnitType.Submarine => province with { submarinesTotal = count },
        TroopsUnitType.Destroyer => province with { destroyersTotal = count },
        TroopsUnitType.Cruiser => province with { cruisersTotal = count },
        _ => province with { battleshipsTotal = count },
    });

    public SmallBattlePlan Give(int provinceId, int countryId) =>
        Change(provinceId, province => province with { initialCountryId = countryId });

    /// <summary>
    /// Runs the function at once on the current settings, so later changes see earlier ones. The id
    /// must be one of the map's places, or the lookup throws.
    /// </summary>
    public SmallBattlePlan Change(int provinceId, Func<ProvincePropertiesSettings, ProvincePropertiesSettings> change)
    {
        _provinces[provinceId] = change(_provinces[provinceId]);
        return this;
    }

    public SmallBattlePlan AtWar(int countryId1, int countryId2)
    {
        _wars.Add((countryId1, countryId2));
        return this;
    }

    /// <summary>
    /// Drops the default war as well as added ones, so call it before `AtWar` to start from a clean
    /// list.
    /// </summary>
    public SmallBattlePlan AtPeace()
    {
        _wars.Clear();
        return this;
    }

    /// <summary>
    /// Removes every group that contains either country, then appends the pair. Allying Red and
    /// Green leaves Blue at position 0 and the pair at 1, so the default war is then written as 1
    /// against 0.
    /// </summary>
    public SmallBattlePlan Allied(int countryId1, int countryId2)
    {
        _alliances.RemoveAll(members => members.Contains(countryId1) || members.Contains(countryId2));
        _alliances.Add([countryId1, countryId2]);
        return this;
    }

    public SmallBattle Begin()
    {
        // The asset keys use the lower-case id, so "Small" is stored under
        // "configs/scenario_small" whatever the machine's culture.
        var scenario = Config.selectedScenarioId.ToLowerInvariant();
        Assets[$"configs/scenario_{scenario}"] = new ScenarioMapParameters([.. _provinces.Values], [SeaRoute]);
        Assets[$"configs/relations/{scenario}"] = new StartCountriesRelationsConfig(
            [.. _alliances.Select(members => new AllianceParameters(members))], [.. _wars.Select(DescribeWar)], []);
        return new SmallBattle(this);
    }

    /// <summary>
    /// Translates two countries into the positions of their alliances, so a war takes in the allies
    /// on both sides.
    /// </summary>
    private WarParameters DescribeWar((int First, int Second) sides) => new(
        _alliances.FindIndex(members => members.Contains(sides.First)), _alliances.FindIndex(members => members.Contains(sides.Second)));

    private static ProvincePropertiesSettings Describe(int id)
    {
        var isCapital = id is Place.RedCapital or Place.BlueCapital or Place.GreenCapital;
        var owner = id switch
        {
            Place.RedPort or Place.RedCapital or Place.RedBorder => Nation.Red,
            Place.BlueBorder or Place.BlueCapital or Place.BluePort => Nation.Blue,
            Place.GreenCapital or Place.GreenPort => Nation.Green,
            Place.Marsh => Nation.Neutral,
            _ => Nation.Ocean,
        };
        return new ProvincePropertiesSettings(id, owner, special: false, isCapital, key: isCapital,
            port: id is Place.RedPort or Place.BluePort or Place.GreenPort, dock: false, strategical: false, armed: false,
            income: SmallMap.IsSea(id) ? 0 : 10, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);
    }
}
