using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.SmallScience;

namespace MapRoom.Tests.Battle;

/// <summary>The goals that ask for research, reinforcements and diplomacy.</summary>
public sealed class HomeFrontTaskTests
{
    /// <summary>What is missing after the first technology of the fleet and that of the economy, and whether it can still be had.</summary>
    [Theory]
    [InlineData("""{"amount":2}""", 0, false)]
    [InlineData("""{"amount":2,"trees":["Fleet"]}""", 1, false)]
    [InlineData("""{"amount":1,"trees":["Fleet"],"researchIndex":1}""", 0, false)]
    [InlineData("""{"amount":1,"trees":["Fleet"],"researchIndex":2}""", 1, true)]
    public void Counts_the_researches_that_it_names(string parameters, int missing, bool isStillFeasible)
    {
        using var battle = Begin(plan => plan.WithTree(ScienceTreeType.Fleet, Tech(1), Tech(2)).WithTree(ScienceTreeType.Economy, Tech(1)));
        var goal = Goals.Create(battle, TaskType.Research, parameters);
        Assert.True(goal.CheckForFeasibility());

        battle.Research(ScienceTreeType.Fleet, 1);
        battle.Research(ScienceTreeType.Economy, 1);
        var restored = Restored(goal, Goals.Create(battle, TaskType.Research, parameters));

        Assert.Equal((missing, missing == 0, isStillFeasible),
            (restored.counter, restored.IsConditionPerformed(), restored.CheckForFeasibility()));
    }

    [Theory]
    [InlineData("""{"amount":5}""", 0, "HireReinforcementsTanks")]
    [InlineData("""{"amount":5,"unitType":["Infantry","Motorized"]}""", 2, "HireReinforcementsInfantry")]
    public void Counts_the_users_reinforcements_when_they_arrive(string parameters, int missing, string counterType)
    {
        using var battle = Begin(plan => plan.Change(Place.RedCapital, province => province with { strategical = true })
            .Change(Place.BlueCapital, province => province with { strategical = true }));
        var goal = Goals.Create(battle, TaskType.HireReinforcements, parameters);
        var queue = battle.Get<IReinforcementsQueue>();
        queue.Enqueue(ReinforcementsType.LandTroops, Nation.Red, TroopsUnitType.Infantry, unitsAmount: 3, Place.RedCapital);
        queue.Enqueue(ReinforcementsType.LandTroops, Nation.Red, TroopsUnitType.Tanks, unitsAmount: 2, Place.RedCapital);
        queue.Enqueue(ReinforcementsType.LandTroops, Nation.Blue, TroopsUnitType.Infantry, unitsAmount: 1, Place.BlueCapital);
        Assert.False(goal.UpdateCounter());

        battle.EndTurn();
        goal.UpdateCounter();

        Assert.Equal((missing, counterType), (goal.counter, goal.counterType));
    }

    [Theory]
    [InlineData("""{"action":"OfferTruce"}""", true, true)]
    [InlineData("""{"action":"OfferTruce","countryId":3}""", true, true)]
    [InlineData("""{"action":"OfferTruce","countryId":4}""", false, false)]
    [InlineData("""{"action":"OfferPeace","countryId":3}""", true, false)]
    [InlineData("""{"action":"StartWar","countryId":4}""", true, true)]
    [InlineData("""{"action":"StartWar","countryId":3}""", false, false)]
    [InlineData("""{"action":"OfferAlliance"}""", true, false)]
    [InlineData("""{"action":"LeaveAlliance"}""", false, false)]
    public void Waits_for_its_action_with_its_country(string parameters, bool isFeasible, bool isPerformed)
    {
        using var battle = Begin();
        var window = new Stub<IDiplomacyController>();
        var attacks = new Stub<IUserAttackCountryHandler>();
        var info = battle.Get<ITaskParser>().ParseTask(new FullTaskParameters(Goals.Leaf(TaskType.DiplomacyAction, parameters), []));
        var goal = Create();

        window.Raise(nameof(IDiplomacyController.OnDiplomacyActionPerformed), DiplomacyAction.OfferTruce, Nation.Blue);
        attacks.Raise(nameof(IUserAttackCountryHandler.OnUserStartWar), Nation.Green);

        Assert.Equal((isFeasible, isPerformed), (goal.CheckForFeasibility(), Restored(goal, Create()).IsConditionPerformed()));

        ITask Create() => battle.Get<ServiceContainer>().Create<DiplomacyActionTask>(info, window.Object, attacks.Object);
    }

    private static ITask Restored(ITask saved, ITask fresh)
    {
        fresh.RestoreInternalStateFrom(SavedState.Read(SavedState.Write(saved.SaveInternalStateTo)));
        return fresh;
    }

    private static SmallBattle Begin(Action<SmallBattlePlan>? prepare = null)
    {
        var plan = new SmallBattlePlan { Installers = { new Goals() } };
        prepare?.Invoke(plan);
        return plan.Begin();
    }
}
