using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class IncomeTests
{
    [Theory]
    [InlineData(100, 0, 1000, 1000, 100)]
    [InlineData(100, 950, 1000, 1000, 1000)]
    [InlineData(100, 5000, 1000, 1000, 1000)]
    [InlineData(100, 0, 1000, 40, 40)]
    [InlineData(int.MaxValue, int.MaxValue - 5, int.MaxValue, int.MaxValue, int.MaxValue)]
    [InlineData(100, -300, 1000, 1000, -200)]
    public void The_user_is_paid_within_his_limits(int income, int before, int limit, int maxIncome, int after)
    {
        var plan = new SmallBattlePlan().Change(Place.RedPort, province => province with { income = 0 })
            .Change(Place.RedCapital, province => province with { income = income })
            .Change(Place.RedBorder, province => province with { income = 0 });
        plan.Config = new SmallBattleConfig { maxUserResources = limit, maxUserTurnIncome = maxIncome };
        using var battle = plan.Begin();
        battle.Reds.availableResources = before;

        battle.EndTurn();

        Assert.Equal(after, battle.Reds.availableResources);
    }

    [Fact]
    public void Huge_incomes_are_added_before_they_are_capped_and_the_least_income_wins()
    {
        using var battle = new SmallBattlePlan().Change(Place.RedPort, province => province with { income = int.MaxValue }).Begin();
        var counter = battle.Get<IPlayersTurnIncomeCounter>();

        Assert.Equal(int.MaxValue, counter.GetTurnIncomeFor(battle.Reds));
        battle.Greens.minimumResourcesIncome = 75;
        Assert.Equal(75, counter.GetTurnIncomeFor(battle.Greens));
    }

    [Fact]
    public void A_price_is_checked_before_it_is_paid()
    {
        using var battle = new SmallBattlePlan().Begin();
        var purse = battle.Get<IResourcesPaymentTransaction>();
        var answers = new List<bool>();
        battle.Reds.availableResources = 50;

        purse.CheckPaymentPossibility(50, answers.Add);
        purse.CheckPaymentPossibility(51, answers.Add);
        purse.IncreaseResourcesAmount(answers.Add);
        purse.PerformPayment(50);

        Assert.Equal([true, false, false], answers);
        Assert.Equal(["common/ID_NO_RESOURCES_MESSAGE", "common/ID_NOT_SUPPORTED_FEATURE"], battle.Dialogs.Shown);
        Assert.Equal(0, battle.Reds.availableResources);
    }
}
