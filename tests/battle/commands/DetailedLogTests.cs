using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

[Collection("Screens")] // it listens to the log
public sealed class DetailedLogTests : IDisposable
{
    private readonly List<string> _lines = [];

    /// <summary>The landing breaks the Blues. Their border falls to the Greens, whom the second attack must leave in peace.</summary>
    [Fact]
    public void Tells_a_turn_from_the_first_march_to_a_surrender()
    {
        PlaySmallTurn(isDetailed: true);

        Assert.Equal(
            [
                "Turn 1, red: Relocate from province (1) to province (2): Tanks 85",
                "",
                "Turn 1, red: Attack from nowhere to province (5): Infantry 85",
                "  force 85 against 0: the attack is won",
                "  moved in from nowhere: Infantry 85",
                "  red takes province (5) from blue",
                "  readiness of blue, 1, changes by -4",
                "  blue surrenders",
                "  it gives up province (12)",
                "  green receives province (4)",
                "  red receives province (6)",
                "  readiness of red, 90, changes by +6",
                "  readiness of green, 90, changes by +6",
                "  readiness of red, 96, changes by +3",
                "Turn 1, red: Attack from province (3) to province (4) is called off: Infantry 85 85",
            ],
            [.. _lines[..3], .. _lines.SkipWhile(line => !line.StartsWith("  force", StringComparison.Ordinal))]);
    }

    [Fact]
    public void Is_silent_unless_it_is_wanted()
    {
        PlaySmallTurn(isDetailed: false);

        Assert.Empty(_lines);
    }

    [Fact]
    public void Tells_every_order_and_every_conquest_of_a_turn_in_Europe()
    {
        using var war = new ComputerWar(seed: 1);
        var orders = 0;
        var conquests = new List<int>();
        war.Battle.OnProvinceOwnerChanged += (_, _, province) => conquests.Add(province);
        war.Get<IBattleCommandsQueue>().OnCommandAdded += _ => orders++;
        Listen(isDetailed: true);

        war.PlayRound();

        Assert.Equal(orders, _lines.Count(line => line.StartsWith("Turn 1, ", StringComparison.Ordinal)));
        conquests.RemoveAll(war.Battle.IsWaterProvince); // new ships take a sea without any order
        Assert.NotEmpty(conquests);
        Assert.All(conquests, province => Assert.Contains(_lines,
            line => line.Contains($" takes {war.Get<LogWords>().GetPlace(province)} from ", StringComparison.Ordinal)));
        Assert.Contains(_lines, line => line.StartsWith("  readiness of Poland", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Refused_diplomacy_is_told_only_when_it_is_wanted(bool isDetailed)
    {
        using var war = new ComputerWar(seed: 1);
        Listen(isDetailed);

        war.PlayRound();

        Assert.Equal(isDetailed, _lines.Exists(line => line.Contains("FAILED", StringComparison.Ordinal)));
    }

    public void Dispose()
    {
        Log.IsDetailed = false;
        Log.WriteTo(_ => { });
    }

    private void PlaySmallTurn(bool isDetailed)
    {
        using var battle = new SmallBattlePlan().AtWar(Nation.Blue, Nation.Green).Give(Place.EastSea, Nation.Blue)
            .Put(1, Tanks, Place.RedPort).Put(2, Infantry, Place.RedBorder).Put(12, Tanks, Place.GreenCapital)
            .Put(12, Tanks, Place.GreenPort).Begin();
        battle.Blues.readiness = 1;
        Listen(isDetailed);
        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(1, Infantry));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Relocate, Place.RedPort, Place.RedCapital);
        battle.Apply();
    }

    private void Listen(bool isDetailed)
    {
        Log.WriteTo(_lines.Add);
        Log.IsDetailed = isDetailed;
    }
}
