using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>Europe from 1939 on, with computers on all sides.</summary>
[Collection("Screens")]
public sealed class ComputerWarTests
{
    private const int MaxConquests = 40;

    [Fact]
    public void The_same_seed_gives_the_same_war()
    {
        var courses = Enumerable.Range(0, 2).Select(_ =>
        {
            using var war = new ComputerWar(seed: 7);
            war.PlayUntil(turn: 25);
            return war.Describe();
        }).ToArray();

        Assert.Equal(courses[0], courses[1]);
    }

    [Fact]
    public void Wars_begin_with_the_fall_of_Poland_and_do_not_end_at_once() => AssertMostWarsGoWell(PlayOpening);

    [Fact]
    public void The_war_in_the_east_does_not_fall_asleep() => AssertMostWarsGoWell(PlayLateWar);

    /// <summary>A front that has moved may call a unit back now and then.</summary>
    [Theory]
    [InlineData("Europe1939")]
    [InlineData("Europe1941")]
    [InlineData("Europe1944")]
    public void Units_do_not_march_to_and_fro(string scenario)
    {
        var (marches, returns) = (0, 0);
        for (var seed = 1; seed <= 3; seed++)
        {
            var course = RecordMarches(seed, scenario);
            marches += course.Count;
            returns += course.Count(march => course.Contains(new March(march.UnitId, march.Turn + 1, march.To, march.From)));
        }

        Assert.True(returns < marches / 20, $"{returns} of {marches} marches are undone in the next turn");
    }

    private static HashSet<March> RecordMarches(int seed, string scenario)
    {
        using var war = new ComputerWar(seed, scenario);
        var marches = new HashSet<March>();
        war.Get<IBattleCommandsQueue>().OnCommandAdded += command =>
        {
            if (command.type == BattleCommandType.Relocate && IsLandReserve(command, war))
                marches.UnionWith(command.participants.Select(unit =>
                    new March(unit.id, war.Battle.turnNumber, command.sourceProvinceId, command.destinationProvinceId)));
        };
        war.PlayUntil(turn: 60);
        return marches;
    }

    /// <summary>Any rule change shifts the random sequence, so one war in five may be an outlier.</summary>
    private static void AssertMostWarsGoWell(Func<int, string> play)
    {
        var strange = Enumerable.Range(1, 5).Select(play).Where(course => course != "").ToArray();

        Assert.True(strange.Length <= 1, string.Join("; ", strange));
    }

    /// <summary>Fleets cruise, aircraft follow the front, and who leaves the front retreats: all of them may well come back.</summary>
    private static bool IsLandReserve(IBattleCommand march, ComputerWar war) => march.participants[0].troopsBranch == TroopsBranch.Land
        && !war.Battle.GetProvinceNeighbours(march.sourceProvinceId).Any(neighbour =>
            war.Battle.AreInEnemiesRelations(war.Battle.GetProvinceOwnerId(neighbour.provinceId), war.Battle.currentPlayer.country.id));

    /// <summary>What is wrong with the war; empty if nothing is.</summary>
    private static string PlayOpening(int seed)
    {
        using var war = new ComputerWar(seed);
        var warsaw = war.Battle.GetPlayer(Poland)!.GetAllProvinces("land").First(war.Battle.IsProvinceCapital);
        war.PlayUntil(turn: 10);
        if (war.Battle.GetProvinceOwnerId(warsaw) == Poland)
            return $"war {seed}: Poland holds its capital in turn 10";
        war.PlayUntil(turn: 20);
        return Enumerable.Range(0, war.Players.playersTotal)
            .Any(player => CountConquests(war.Players.GetPlayerAt(player), war) > MaxConquests)
            ? $"war {seed}: somebody has overrun Europe by turn 20"
            : "";
    }

    /// <summary>Only the two who fight it count: Britain's preset holds back on land on purpose, however weak the enemy is.</summary>
    private static string PlayLateWar(int seed)
    {
        using var war = new ComputerWar(seed, "Europe1941", Turkey);
        war.PlayUntil(turn: 40);
        var conquestsSoFar = war.ConquestsTotal;
        war.PlayUntil(turn: 60);
        if (war.ConquestsTotal == conquestsSoFar && war.HasFront)
            return $"war {seed}: no province changes hands after turn 40";
        var quietTurns = Math.Max(war.QuietFronts.GetLongestOf(Germany), war.QuietFronts.GetLongestOf(SovietUnion));
        return quietTurns < 10 ? "" : $"war {seed}: an army leaves a much weaker enemy in peace for {quietTurns} turns";
    }

    private static int CountConquests(IPlayer player, ComputerWar war) =>
        player.GetAllProvinces("land").Count(province => war.Battle.GetProvinceInitialOwnerId(province) != player.country.id);

    private readonly record struct March(int UnitId, int Turn, int From, int To);
}
