/*
 * Follows reinforcements from the queue to the map. Buy places an order for the Reds, ending the
 * turn delivers it, and the tests compare the units on the map with the arrivals reported to the
 * user, which Listen collects. The kind of troops decides the meaning of the ordered province: a
 * preferred base for land and air troops, a water province for ships and an enemy province to be
 * fought for in a landing.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Battle.ReinforcementsLocationsTests;

namespace MapRoom.Tests.Battle;

public sealed class ReinforcementsArrivalTests
{
    [Fact]
    public void Units_fill_the_chosen_base_then_the_others_and_the_rest_waits_for_room()
    {
        // In these numbers a province holds 12 ground units. Of the 4 tanks, 2 bring the capital
        // from 10 to 12, 1 brings the port from 11 to 12 and 1 waits. The 3 fighters still fit
        // into the full capital, as they are counted apart.
        using var battle = WithBases(Place.RedPort, Place.RedCapital)
            .Put(10, TroopsUnitType.Infantry, Place.RedCapital).Put(11, TroopsUnitType.Infantry, Place.RedPort).Begin();
        var arrivals = Listen(battle);
        Buy(battle, ReinforcementsType.LandTroops, 4, TroopsUnitType.Tanks, Place.RedCapital);
        Buy(battle, ReinforcementsType.AirTroops, 3, TroopsUnitType.Fighter, Place.RedCapital);
        // An order alone puts nothing on the map; units come with the end of the turn.
        Assert.Equal(10, battle.UnitsAt(Place.RedCapital).Count);

        battle.EndTurn();
        Assert.Equal(
            [(Place.RedCapital, TroopsUnitType.Tanks, 2), (Place.RedPort, TroopsUnitType.Tanks, 1),
                (Place.RedCapital, TroopsUnitType.Fighter, 3)],
            arrivals);

        // Emptying the port makes room for the tank left waiting, which must then be the only unit
        // there. The capital stays at 15: 10 infantry, 2 tanks and 3 fighters.
        battle.Reds.army.RemoveTroopsFrom(Place.RedPort);
        battle.EndTurn();
        battle.EndTurn();
        Assert.Equal(TroopsUnitType.Tanks, Assert.Single(battle.UnitsAt(Place.RedPort)).type);
        Assert.Equal(15, battle.UnitsAt(Place.RedCapital).Count);
    }

    [Fact]
    public void Units_for_a_base_lost_meanwhile_arrive_at_the_nearest_other()
    {
        using var battle = WithBases(Place.RedPort, Place.RedCapital, Place.RedBorder).Begin();
        Buy(battle, ReinforcementsType.LandTroops, 2, TroopsUnitType.Infantry, Place.RedBorder);
        // The base is lost after the order and before the delivery. RedPort comes first in the
        // list of bases, so an arrival in the capital shows that distance decides and not the
        // order of the list.
        battle.Battle.OccupyProvince(Place.RedBorder, battle.Blues);

        battle.EndTurn();

        Assert.Equal((Nation.Blue, 2), (battle.OwnerOf(Place.RedBorder), battle.UnitsAt(Place.RedCapital).Count));
    }

    [Fact]
    public void A_base_takes_units_in_the_very_turn_in_which_it_opens()
    {
        using var battle = WithBases(Place.RedCapital, Place.BlueBorder).Begin();
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        // A captured base does not take units at once. These two turns belong to the waiting time,
        // and the third end of turn after the capture is the one that must already deliver.
        battle.EndTurn();
        battle.EndTurn();
        Buy(battle, ReinforcementsType.LandTroops, 2, TroopsUnitType.Infantry, Place.BlueBorder);

        battle.EndTurn();

        Assert.Equal(2, battle.UnitsAt(Place.BlueBorder).Count);
    }

    [Fact]
    public void New_ships_take_the_neutral_water_and_those_of_others_are_not_reported()
    {
        using var battle = new SmallBattlePlan().Change(Place.BluePort, port => port with { dock = true }).Begin();
        var arrivals = Listen(battle);
        // Enqueued directly because Buy orders for the Reds alone. The ships turn the sea Blue,
        // yet nothing may reach the user's list.
        battle.Get<IReinforcementsQueue>().Enqueue(ReinforcementsType.NavyTroops, Nation.Blue, TroopsUnitType.Cruiser, 2, Place.EastSea);

        battle.EndTurn();

        Assert.Equal((Nation.Blue, 2), (battle.OwnerOf(Place.EastSea), battle.UnitsAt(Place.EastSea).Count));
        Assert.Empty(arrivals);
    }

    [Fact]
    public void The_replay_shows_the_water_that_new_ships_have_taken()
    {
        using var battle = new SmallBattlePlan().Change(Place.RedPort, port => port with { dock = true }).Begin();
        var shown = new List<int>();
        var renderer = new Stub<IMapProvinceElementsRenderer>()
            .Do(nameof(IMapProvinceElementsRenderer.SyncProvinceElementsWithBattle), (int provinceId, IBattle _) => shown.Add(provinceId));
        var producer = new NavyArrivalMovieProducer(battle.Battle, battle.Get<IAddPendingReinforcementsAction>(), [renderer.Object]);
        // Plays each clip as soon as it is created, so the list is filled while the turn ends. The
        // handler has to be attached before that.
        producer.OnMovieClipCreated += clip => clip.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null);
        // The tanks are there for contrast: they arrive in the same turn, but the producer for
        // navy arrivals must not show their province.
        Buy(battle, ReinforcementsType.LandTroops, 1, TroopsUnitType.Tanks, Place.RedPort);
        Buy(battle, ReinforcementsType.NavyTroops, 1, TroopsUnitType.Cruiser, Place.WestSea);

        battle.EndTurn();

        Assert.Equal([Place.WestSea], shown);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(12, false)]
    public void A_landing_fights_in_the_same_turn_and_arrives_only_if_it_wins(int defenders, bool wins)
    {
        // With 0 defenders the landing takes the port and is reported as an arrival; against 12
        // tanks it fails, the port stays Blue and the list stays empty.
        using var battle = new SmallBattlePlan().Put(defenders, TroopsUnitType.Tanks, Place.BluePort).Begin();
        var arrivals = Listen(battle);
        Buy(battle, ReinforcementsType.LandingTroops, 2, TroopsUnitType.Infantry, Place.BluePort);

        battle.Apply();
        battle.EndTurn();

        Assert.Equal(wins ? Nation.Red : Nation.Blue, battle.OwnerOf(Place.BluePort));
        Assert.Equal(wins ? [(Place.BluePort, TroopsUnitType.Infantry, 2)] : [], arrivals);
    }

    /// <summary>The first landing breaks the Blues, and their land falls to the Greens, with whom the Reds are at peace.</summary>
    [Fact]
    public void Troops_of_a_landing_that_was_called_off_arrive_at_home()
    {
        using var battle = WithBases(Place.RedCapital).AtWar(Nation.Blue, Nation.Green)
            .Put(12, TroopsUnitType.Tanks, Place.GreenCapital).Begin();
        battle.Get<IPlayersRatingCounter>().CalculateRatings();
        // With readiness this low, losing the capital is enough to break the Blues.
        battle.Blues.readiness = 1;
        // The landing at the capital is ordered first, since its success is what makes the second
        // one pointless. The 3 tanks of the second then turn up in RedCapital, the one base of the
        // plan.
        Buy(battle, ReinforcementsType.LandingTroops, 1, TroopsUnitType.Infantry, Place.BlueCapital);
        Buy(battle, ReinforcementsType.LandingTroops, 3, TroopsUnitType.Tanks, Place.BlueBorder);

        battle.Apply();
        battle.EndTurn();

        Assert.Equal((Nation.Green, 3), (battle.OwnerOf(Place.BlueBorder), battle.UnitsAt(Place.RedCapital).Count));
    }

    [Fact]
    public void Waiting_units_and_closed_bases_survive_a_restart()
    {
        var store = new Store();
        SmallBattle Begin() => WithBases(Place.RedCapital, Place.BluePort).Change(Place.BluePort, port => port with { dock = true })
            .SavedIn(store).Begin();
        using var battle = Begin();
        battle.Battle.OccupyProvince(Place.BluePort, battle.Reds);
        battle.EndTurn();
        Buy(battle, ReinforcementsType.LandTroops, 2, TroopsUnitType.Tanks, Place.RedCapital);
        Buy(battle, ReinforcementsType.NavyTroops, 1, TroopsUnitType.Cruiser, Place.EastSea);
        // There is no explicit save here: the restored battle reads what has reached the store
        // once these frames have run.
        battle.RunFrames();

        using var restored = Begin();
        Assert.Equal(battle.StateOf(), restored.StateOf());
        var arrivals = Listen(restored);
        restored.EndTurn();
        // The cruiser is still missing because the captured port is closed. One turn passed before
        // the restart, so a lost count would show as an arrival in the wrong turn.
        Assert.Equal([(Place.RedCapital, TroopsUnitType.Tanks, 2)], arrivals);
        restored.EndTurn();

        // The list goes on growing over both turns, so the ship is its second entry.
        Assert.Equal((Place.EastSea, TroopsUnitType.Cruiser, 1), arrivals[1]);
    }

    /// <summary>
    /// Goes straight to the queue, so neither a price nor a choice of location on the screen plays
    /// a part.
    /// </summary>
    private static void Buy(SmallBattle battle, ReinforcementsType kind, int count, TroopsUnitType type, int provinceId) =>
        battle.Get<IReinforcementsQueue>().Enqueue(kind, Nation.Red, type, count, provinceId);

    /// <summary>
    /// Returns a live list that fills as turns end, so it has to be called before the turn in
    /// question. A restored battle needs a call of its own, because the subscription belongs to the
    /// battle passed in.
    /// </summary>
    private static List<(int, TroopsUnitType, int)> Listen(SmallBattle battle)
    {
        var arrivals = new List<(int, TroopsUnitType, int)>();
        battle.Get<IUserReinforcementsEventsProvider>().OnUserReinforcementsArrived +=
            info => arrivals.Add((info.destinationProvinceId, info.reinforcementsType, info.unitsCount));
        return arrivals;
    }
}
