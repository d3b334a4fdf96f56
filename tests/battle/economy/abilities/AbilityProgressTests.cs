/*
 * Checks that abilities with a memory keep it across a restart. Most tests begin a battle on the
 * shared store, change something, call Save, dispose the battle and begin it again from an equal
 * plan on the same store; the second battle must then act on what the first one did. xUnit creates
 * the class anew for each test, so the store never carries progress from one test to another.
 * Conquer and Buy return the money gained or asked, which makes an ability's effect readable as a
 * plain number.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The abilities that remember something, also across a restart.</summary>
public sealed class AbilityProgressTests
{
    private const string Offer = "infantry";

    private readonly Store _store = new();
    /// <summary>
    /// Not readonly, because BeginWithOffer replaces it: Buy must raise its event on the stub that
    /// the battle begun last was given.
    /// </summary>
    private Stub<IReinforcementsSelector> _selector = new();

    [Fact]
    public void A_province_is_rewarded_once_and_never_an_own_one_or_one_that_came_by_surrender()
    {
        SmallBattle Begin() => new SmallBattlePlan().WithAbility("captured_province_reward", "'amount':50").SavedIn(_store).Begin();
        using (var first = Begin())
        {
            // The first capture of this province pays the 50 of the plan; the same capture after
            // the restart must pay 0.
            Assert.Equal(50, Conquer(first, Place.BlueBorder, from: Place.RedBorder));
            first.Get<ITransferProvincesHandler>().Transfer(first.Reds, Place.BlueCapital);
            Save(first);
        }
        using var battle = Begin();

        Assert.Equal(0, Conquer(battle, Place.BlueBorder, from: Place.RedBorder));
        // Attacks from BlueBorder, so it relies on the line above having just retaken that
        // province. BlueCapital came to the Reds by transfer before the save, not by conquest.
        Assert.Equal(0, Conquer(battle, Place.BlueCapital, from: Place.BlueBorder));
        Assert.Equal(0, Conquer(battle, Place.RedPort, from: Place.RedCapital));
    }

    [Theory]
    [InlineData("free_reinforcement_at_start")]
    [InlineData("free_reinforcement_after_war")]
    public void Free_purchases_run_out_whatever_restarts_and_wars_follow(string type)
    {
        using (var first = BeginWithOffer(type))
        {
            // The plan starts at peace, so this is a real change of relations; the after-war
            // variant needs it before the first purchase can be free.
            DeclareWar(first, Nation.Blue);
            Assert.Equal(0, Buy(first));
            Save(first);
        }
        using var battle = BeginWithOffer(type);

        // Tuple items are evaluated from left to right. The allowance is 2: one purchase was made
        // before the restart, the first here uses up the second, and the next one costs the full
        // 100.
        Assert.Equal((0, 100), (Buy(battle), Buy(battle)));
        DeclareWar(battle, Nation.Green);
        Assert.Equal(100, Buy(battle));
    }

    [Fact]
    public void The_purchases_of_computer_players_are_heard_too()
    {
        using var battle = new EuropeBattle(EuropeNation.France, seed: 1, withComputerPlayers: true);
        var bought = new List<int>();
        // Subscribed before the turns are played, since purchases made earlier would not be in the
        // list. The user is France, so Germany's purchases come from a computer player.
        battle.Get<ReinforcementsPurchases>().OnReinforcementsPaid += (_, buyerId) => bought.Add(buyerId);

        for (var turn = 0; turn < 3; turn++)
            battle.LetOthersPlay();

        Assert.Contains(EuropeNation.Germany, bought);
    }

    [Fact]
    public void Start_points_are_not_given_again()
    {
        SmallBattle Begin() => new SmallBattlePlan().WithAbility("additional_start_diplomacy_points", "'amount':4").SavedIn(_store).Begin();
        using (var first = Begin())
            Save(first);
        using var battle = Begin();

        // Giving the points a second time would show as 8 above the start points instead of 4.
        Assert.Equal(SmallDiplomacy.StartPoints + 4, battle.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints);
    }

    [Theory]
    [InlineData(3, 10, 8, 0)]
    [InlineData(9, 12, 12, 0)]
    [InlineData(14, 12, 12, 5)]
    [InlineData(40, 12, 12, 12)]
    public void Waiting_volunteers_fill_the_bases_first_and_come_once(int amount, int atCapital, int atPort, int atBorder)
    {
        // The port starts with 5 and the capital with 10, and the expected counts stop at 12. With
        // 14 volunteers, 7 go to the port, 2 to the capital and 5 to the border; with 40, the
        // border stops at 12 as well.
        SmallBattle Begin() => new SmallBattlePlan()
            .Change(Place.RedCapital, province => province with { strategical = true, infantryTotal = 10 })
            .Change(Place.RedPort, province => province with { strategical = true, infantryTotal = 5 }).SavedIn(_store).Begin();
        using (var first = Begin())
        {
            first.Get<IVolunteersSpawner>().AddVolunteers(first.Reds, TroopsUnitType.Infantry, amount);
            Save(first);
        }
        using var battle = Begin();
        // The second turn shows that volunteers already placed do not come again: with 3 of them
        // the port must stay at 8.
        battle.EndTurn();
        battle.EndTurn();

        Assert.Equal((atCapital, atPort, atBorder),
            (battle.UnitsAt(Place.RedCapital).Count, battle.UnitsAt(Place.RedPort).Count, battle.UnitsAt(Place.RedBorder).Count));
    }

    private static void Save(SmallBattle battle)
    {
        // The frames run before the caller disposes the battle, so that work which the save leaves
        // to later frames can still be done.
        battle.Get<IBattleProgressFile>().SaveBattleChunks();
        battle.RunFrames();
    }

    private static void DeclareWar(SmallBattle battle, int enemyId) =>
        battle.Get<ICountriesRelationsProvider>().ChangeRelations(Nation.Red, enemyId, CountriesRelations.Enemy, turns: 0);

    /// <summary>Takes the province from the Blues and tells what that has brought.</summary>
    private static int Conquer(SmallBattle battle, int provinceId, int from)
    {
        // Provinces that the Reds own already are handed to the Blues first, as there would be
        // nothing to attack otherwise.
        if (!battle.Blues.IsOwnerOf(provinceId))
            battle.Battle.OccupyProvince(provinceId, battle.Blues);
        var before = battle.Reds.availableResources;
        var troops = battle.Recruit(1, TroopsUnitType.Infantry);
        battle.Reds.army.MoveUnitsTo(from, troops);
        battle.Order(BattleCommandType.Attack, from, provinceId, troops);
        battle.Apply();
        // Without this check a failed attack would also return 0 and pass for a conquest without
        // reward.
        Assert.True(battle.Reds.IsOwnerOf(provinceId));
        return battle.Reds.availableResources - before;
    }

    private SmallBattle BeginWithOffer(string type)
    {
        var plan = new SmallBattlePlan().AtPeace().WithAbility(type, $"'reinforcement_id':'{Offer}','amount':2").SavedIn(_store);
        // A single offer at a price of 100 for the Reds, so Buy can take the first entry and the
        // tests can tell free (0) from paid (100).
        plan.Assets["configs/reinforcements"] = new ReinforcementsParameters(
            [new(Offer, ReinforcementsType.LandTroops, TroopsUnitType.Infantry, 1, 100)], [new("small", Nation.Red, [Offer])]);
        _selector = new Stub<IReinforcementsSelector>();
        plan.Installers.Add(new Bindings(container => container.BindInstance(_selector.Object)));
        return plan.Begin();
    }

    private int Buy(SmallBattle battle)
    {
        // The price is read before the event is raised, because the event counts as a purchase and
        // may change the price of the next one.
        var price = battle.Get<IReinforcementsRepository>().GetReinforcementsFor(Nation.Red)![0].hirePrice;
        _selector.Raise(nameof(IReinforcementsSelector.OnReinforcementsPaid), Offer, IReinforcementsSelector.UserCountry);
        return price;
    }
}
