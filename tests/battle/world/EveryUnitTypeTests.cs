using System.Text.Json;
using MapRoom.ContentCheck;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>
/// Most tables that forget a unit type raise no error: their default speaks for the type. Whether that is true is told by the type's
/// branch and range.
/// </summary>
public sealed class EveryUnitTypeTests
{
    private static readonly Pack Content = new(Folders.Content);

    public static TheoryData<TroopsUnitType> All => new(Enum.GetValues<TroopsUnitType>());

    [Theory]
    [MemberData(nameof(All))]
    public void It_stands_for_a_group_of_its_own(TroopsUnitType type) =>
        Assert.Equal(type, ProvinceTroopsInfo.GetUnitTypeForViews(unitsTotal: 2, _ => type));

    [Theory]
    [MemberData(nameof(All))]
    public void It_stands_where_the_scenario_puts_it(TroopsUnitType type)
    {
        var settings = new ProvincePropertiesSettings(Place.RedPort, Nation.Red, infantryTotal: 1, eliteTotal: 1, motorizedTotal: 1,
            tanksTotal: 1, fieldArtilleryTotal: 1, rocketArtilleryTotal: 1, fightersTotal: 1, bombersTotal: 1, submarinesTotal: 1,
            destroyersTotal: 1, cruisersTotal: 1, battleshipsTotal: 1);
        var province = SmallMap.Create().provinces.GetProvinceDataBy(Place.RedPort)!;

        province.SetProvinceSettings(settings);

        Assert.Equal(1, province.GetUnitsTotal(type));
    }

    /// <summary>Whoever strikes from afar is lost with its province.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void After_a_defeat_it_flees_or_falls(TroopsUnitType type)
    {
        var isShip = TroopsBranches.Of(type) == TroopsBranch.Navy;
        var (from, to, refuge) =
            isShip ? (Place.WestSea, Place.MiddleSea, Place.EastSea) : (Place.RedBorder, Place.BlueBorder, Place.BlueCapital);
        var plan = new SmallBattlePlan().Give(from, Nation.Red).Give(to, Nation.Blue)
            .Put(12, isShip ? TroopsUnitType.Battleship : TroopsUnitType.Tanks, from);
        plan.Assets["configs/units"] = Content.Get<UnitsParameters>("configs/units");
        using var battle = plan.ChangeUnits(unit => unit with { softAttack = 0, hardAttack = 0, navyAttack = 0 }).Begin();
        var unit = battle.Get<ITroopsUnitsFactory>().CreateUnit(type, Nation.Blue, forUserPlayer: false)!;
        battle.Blues.army.MoveUnitsTo(to, [unit]);

        battle.Order(BattleCommandType.Attack, from, to, isShip ? TroopsBranch.Navy : TroopsBranch.Land);
        battle.Apply();

        Assert.Equal(Nation.Red, battle.OwnerOf(to));
        Assert.Equal(unit.range == 0, unit.alive);
        Assert.Equal(unit.alive, battle.UnitsAt(refuge).Contains(unit));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Disbanding_it_pays_what_the_scenario_says(TroopsUnitType type)
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/release_units_income"] = new UnitsReleaseParameters([new("Small", 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2)]);
        plan.Installers.Add(new Bindings(
            container => container.Bind<IReleaseUnitsIncomeProvider, ReleaseUnitsIncomeProvider>(eager: true)));
        using var battle = plan.Begin();

        Assert.Equal(2, battle.Get<IReleaseUnitsIncomeProvider>().GetIncomeFor(type));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void One_tree_improves_it_and_one_technology_makes_it_cheaper(TroopsUnitType type)
    {
        var offer = new Stub<IReinforcementsHirePriceBonusParameters>()
            .With(nameof(IReinforcementsHirePriceBonusParameters.unitsType), type).Object;
        string[] groups = ["Infantry", "Motorized", "Tanks", "Artillery", "Aviation", "Fleet"];

        var discount = Assert.Single(
            groups, group => DecreaseHirePriceBonus.From(new DecreaseHirePriceParameters(group, discount: 10)).GetBonus(offer) < 0);
        var tree = Assert.Single(Enum.GetValues<ScienceTreeType>(), tree => CountryScience.GetAffectedUnitsTypes(tree).Contains(type));

        Assert.Equal(TroopsBranches.Of(type) == TroopsBranch.Navy, discount == "Fleet");
        Assert.Equal(TroopsBranches.Of(type) == TroopsBranch.Air, discount == "Aviation");
        Assert.Equal(TroopsBranches.Of(type) == TroopsBranch.Navy, tree == ScienceTreeType.Fleet);
        Assert.Equal(TroopsBranches.Of(type) == TroopsBranch.Air, tree == ScienceTreeType.Aviation);
    }

    [Theory]
    [MemberData(nameof(All))]
    public void It_has_its_sign(TroopsUnitType type)
    {
        var name = JsonNamingPolicy.SnakeCaseLower.ConvertName(type.ToString());

        Assert.All(["sprites/icons/", "sprites/large_icons/"],
            folder => Assert.Contains($"{folder}unit_{name}", Content.Files.List(folder, ".png")));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void It_is_heard(TroopsUnitType type)
    {
        var heard = new List<string>();
        var speakers = new Stub<ISoundsPlayer>()
            .Do(nameof(ISoundsPlayer.PlaySound), (string sound, SoundFinishedDelegate? _) => heard.Add(sound))
            .Do(nameof(ISoundsPlayer.PlaySoundAtNode), (string sound, Node _) => heard.Add(sound)).Object;
        var figures = new DivisionsAttackAndMovingSoundsPlayer(speakers, new Stub<ITroopsUnitsFactory>().Object);
        var figure = new Node(new Stage(new ServiceContainer()), "figure");

        figures.PlayStepSound(type, figure);
        figures.StartMovingSound(type, figure);
        figures.PlayAttackSound(type, unitLevel: 1, TroopsSetType.Axis, figure);
        PlayFlatFight(type, speakers);

        Assert.Subset(Content.Sounds("battle"), heard.ToHashSet());
        Assert.True(heard.Count > 1);
        Assert.Equal(TroopsBranches.Of(type) == TroopsBranch.Navy, heard[^1] == "2d_navy_attack");
    }

    private static void PlayFlatFight(TroopsUnitType attackers, ISoundsPlayer speakers)
    {
        var combat = new Stub<IBetweenTroopsCombatResult>().With(nameof(IBetweenTroopsCombatResult.aggressorMainUnitType), attackers);
        var result = new Stub<IBattleCommandsExecutionResult>().With(nameof(IBattleCommandsExecutionResult.combat), combat.Object);
        new CombatPerformedBattleCommandMovieEpisode(new Stub<IAttack2DEffects>().Object, speakers).GetEpisodeMovieClip(result.Object)
            .Single().Play(showAnimations: true, MapViewCameraZoomLevel.X3View2DLandscape, finishedCallback: null);
    }
}
