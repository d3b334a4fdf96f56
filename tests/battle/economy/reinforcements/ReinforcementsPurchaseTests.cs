using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The offers and the course of a purchase, with a map on which the test picks the province.</summary>
public sealed class ReinforcementsPurchaseTests
{
    private const string Infantry = "infantry", Ships = "ships", Landing = "landing";

    private Action _whileChoosing = () => { };
    private int _picked = Place.BlueBorder;
    private IReadOnlyList<int> _full = [];

    [Theory]
    [InlineData(0, 2)]
    [InlineData(-5, 1)]
    public void A_bought_offer_waits_for_its_cooldown_and_at_least_one_turn(int bonus, int turns)
    {
        using var battle = Plan().Begin();
        Register(battle, EconomyBonusType.ReinforcementsCooldown, bonus);
        Assert.True(Buy(battle, Infantry));

        for (var turn = 0; turn < turns; turn++)
        {
            Assert.False(Buy(battle, Infantry));
            battle.EndTurn();
        }

        Assert.True(Buy(battle, Infantry));
    }

    [Fact]
    public void The_price_checked_is_the_price_paid()
    {
        using var battle = Plan().Begin();
        _whileChoosing = () => Register(battle, EconomyBonusType.ReinforcementsHirePrice, 50);

        Assert.True(Buy(battle, Landing, resources: 100));

        Assert.Equal(0, battle.Reds.availableResources);
        Assert.Equal(150, battle.Get<IReinforcementsInfoProvider>().GetReinforcementsInfoBy(Landing)!.hirePrice);
    }

    [Theory]
    [InlineData(Infantry, 99, "common/ID_NO_RESOURCES_MESSAGE")]
    [InlineData(Ships, 100, "battle/ID_NO_STRATEGICAL_PROVINCES_FOR_REINFORCEMENTS")]
    [InlineData(Landing, 100, "battle/ID_NO_BOUNDS_WITH_ENEMY_FOR_LANDING_TROOPS")]
    public void A_purchase_that_cannot_be_made_says_why(string offer, int resources, string reason)
    {
        using var battle = Plan().AtPeace().Allied(Nation.Red, Nation.Blue)
            .Change(Place.RedPort, port => port with { dock = true }).Begin();
        battle.Battle.OccupyProvince(Place.WestSea, battle.Greens);

        Assert.False(Buy(battle, offer, resources));

        Assert.Equal([reason], battle.Dialogs.Shown);
        AssertNothingBought(battle, resources);
    }

    [Theory]
    [InlineData(Infantry, IProvinceSelector.NoProvince, 0)]
    [InlineData(Landing, Place.BlueBorder, 1)]
    public void A_cancelled_choice_and_a_declined_war_cost_nothing(string offer, int picked, int questions)
    {
        using var battle = Plan().AtPeace().Begin();
        _picked = picked;
        battle.Dialogs.NextAnswer = false;

        Assert.False(Buy(battle, offer));

        Assert.Equal(questions, battle.Dialogs.Shown.Count);
        AssertNothingBought(battle, resources: 100);
    }

    [Fact]
    public void A_base_is_full_of_its_garrison_and_earlier_purchases_until_troops_have_orders_to_leave()
    {
        using var battle = Plan().Put(10, TroopsUnitType.Infantry, Place.RedCapital)
            .Change(Place.RedCapital, capital => capital with { strategical = true }).Begin();
        _picked = Place.RedCapital;
        BuyAgain(battle);
        Assert.Empty(_full);

        BuyAgain(battle);
        Assert.Equal([Place.RedCapital], _full);

        battle.Order(BattleCommandType.Relocate, Place.RedCapital, Place.RedBorder, [.. battle.UnitsAt(Place.RedCapital).Take(4)]);
        BuyAgain(battle);
        Assert.Empty(_full);
    }

    [Fact]
    public void Cooldowns_and_the_turn_of_their_reset_survive_a_restart()
    {
        var store = new Store();
        using var battle = Plan().SavedIn(store).Begin();
        battle.Get<IReinforcementsInfoProvider>().ResetReinforcementsCooldown();
        Buy(battle, Infantry);
        battle.RunFrames();

        using var restored = Plan().SavedIn(store).Begin();
        var info = restored.Get<IReinforcementsInfoProvider>();

        Assert.Equal((2, 0), (info.GetReinforcementsTurnsTillUnlock(Infantry), info.GetReinforcementsTurnsTillUnlock(Landing)));
        Assert.False(info.reinforcementsCooldownJustNotResetAtCurrentTurn);
        restored.EndTurn();
        Assert.True(info.reinforcementsCooldownJustNotResetAtCurrentTurn);
    }

    [Fact]
    public void Saved_cooldowns_may_name_unknown_offers_and_end_early()
    {
        using var battle = Plan().Begin();
        var repository = battle.Get<IReinforcementsRepository>();

        ((IBattleProgressChunk)repository).RestoreInternalProgressChunkStateFrom(SavedState.Write(writer =>
        {
            Array.ForEach([1, Nation.Red, 3], writer.Write);
            writer.Write("gone");
            writer.Write(4);
            writer.Write(Ships);
            writer.Write(5);
        }));

        Assert.Equal([0, 5, 0], repository.GetReinforcementsFor(Nation.Red)!.Select(offer => offer.turnsTillUnlock));
    }

    private static bool Buy(SmallBattle battle, string offer, int resources = 100)
    {
        var answers = new List<bool>();
        battle.Reds.availableResources = resources;
        battle.Get<IReinforcementsSelectorModel>().BuyReinforcements(offer, answers.Add);
        return Assert.Single(answers);
    }

    private static void BuyAgain(SmallBattle battle)
    {
        battle.Get<IReinforcementsInfoProvider>().ResetReinforcementsCooldown();
        Assert.True(Buy(battle, Infantry));
    }

    private static void AssertNothingBought(SmallBattle battle, int resources)
    {
        Assert.Equal(resources, battle.Reds.availableResources);
        Assert.False(battle.Get<IReinforcementsInfoProvider>().hasLockedReinforcements);
        Assert.Equal(0, battle.Get<IPendingReinforcementsRepository>().reinforcementsTotal);
        Assert.Equal(0, battle.Get<IBattleCommandsQueue>().commandsTotal);
    }

    private static void Register(SmallBattle battle, EconomyBonusType type, float amount) =>
        ((IEconomyBonusesRegistrator)battle.Get<IEconomyBonusesRepository>().GetProviderForCountry(Nation.Red)!)
            .RegisterBonus(type, new ExactBonus(amount));

    private SmallBattlePlan Plan()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/reinforcements"] = new ReinforcementsParameters(
            [
                new(Infantry, ReinforcementsType.LandTroops, TroopsUnitType.Infantry, unitsAmount: 2, hirePrice: 100),
                new(Ships, ReinforcementsType.NavyTroops, TroopsUnitType.Cruiser, unitsAmount: 1, hirePrice: 100),
                new(Landing, ReinforcementsType.LandingTroops, TroopsUnitType.Tanks, unitsAmount: 1, hirePrice: 100),
            ],
            [new("small", Nation.Red, [Infantry, Ships]), new("other", Nation.Red, [Ships]), new("small", Nation.Red, [Landing])],
            maxReinforcementsCooldown: 2);
        plan.Installers.Add(new Bindings(BindPurchase));
        return plan;
    }

    private void BindPurchase(ServiceContainer container)
    {
        container.BindInstance(new Stub<IReinforcementsDestinationSelectorView>()
            .Do(nameof(IReinforcementsDestinationSelectorView.ShowFor), Choose)
            .Do(nameof(IReinforcementsDestinationSelectorView.ShowAsFull), (IReadOnlyList<int> provinces) => { _full = provinces; })
            .Do(nameof(IReinforcementsDestinationSelectorView.ConfirmSelection), (int _, EndSelectionDelegate done) => done()).Object);
        container.Bind<IReinforcementsDestinationSelector, ReinforcementsDestinationSelector>();
        container.BindInterfaces<ReinforcementsLocator>();
        container.Bind<IReinforcementsSelectorModel, ReinforcementsSelectorModel>();
    }

    private void Choose(IReadOnlyList<int> provinces, ProvinceSelectedDelegate callback)
    {
        _whileChoosing();
        callback(_picked);
    }

    private sealed class ExactBonus(float amount) : IBonus
    {
        public string bonusSource => "test";

        public BonusMathType mathType => BonusMathType.Exact;

        public float GetBonus<P>(P? parameters) where P : class => amount;
    }
}
