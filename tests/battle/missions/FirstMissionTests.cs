using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>France's first mission is what a newcomer plays after the tutorial. "bench -- missions" tries them all.</summary>
[Collection("Screens")]
public sealed class FirstMissionTests
{
    [Fact]
    public void Ending_turns_alone_does_not_win_it() => Assert.InRange(CountWinsOfFive(trial => trial.PlayWithoutOrders()[0]), 0, 1);

    [Fact]
    public void The_computer_in_the_player_s_place_can_win_it() =>
        Assert.InRange(CountWinsOfFive(trial => trial.PlayWithComputer(trial.Missions[0])), 1, 5);

    private static int CountWinsOfFive(Func<MissionTrial, bool> play) => Enumerable.Range(1, 5).Count(seed =>
    {
        using var trial = new MissionTrial("Europe1939", EuropeNation.France, seed);
        return play(trial);
    });
}
