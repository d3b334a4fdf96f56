using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

[Collection("Screens")] // it listens to the log
public sealed class DetailedLogTests : IDisposable
{
    private readonly List<string> _lines = [];

    [Fact]
    public void Tells_the_course_of_a_fight()
    {
        PlaySmallTurn(isDetailed: true);

        Assert.Equal(["", "Turn 1, red: Attack from nowhere to province (5): Infantry 85", "  force 85 against 0: the attack is won"],
            _lines.Where(line => !line.StartsWith("  ", StringComparison.Ordinal) || line.Contains("force")));
    }

    [Fact]
    public void Is_silent_unless_it_is_wanted()
    {
        PlaySmallTurn(isDetailed: false);

        Assert.Empty(_lines);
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
        using var battle = new SmallBattlePlan().Begin();
        Listen(isDetailed);
        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(1, Infantry));
        battle.Apply();
    }

    private void Listen(bool isDetailed)
    {
        Log.WriteTo(_lines.Add);
        Log.IsDetailed = isDetailed;
    }
}
