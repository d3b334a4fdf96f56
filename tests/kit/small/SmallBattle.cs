namespace MapRoom.Tests.Kit;

/// <summary>An in-memory battle with the real rules: no window, no files. Created by a <see cref="SmallBattlePlan"/>.</summary>
public sealed class SmallBattle : RulesBattle
{
    internal SmallBattle(SmallBattlePlan plan) : base(plan, [plan.Assets], new WorldMap("Small", SmallMap.Create()))
    {
    }

    public IPlayer Reds => PlayerOf(Nation.Red);

    public IPlayer Blues => PlayerOf(Nation.Blue);

    public IPlayer Greens => PlayerOf(Nation.Green);
}
