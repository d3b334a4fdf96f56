using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Europe from 1939 on, with computers on all sides. Nobody buys units yet, so these armies only shrink.</summary>
[Collection("Screens")]
public sealed class ComputerWarTests
{
    private const int Poland = 11;
    private const int MostConquests = 40;
    private static readonly int[] Seeds = [1, 2, 3, 4, 5];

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
    public void Wars_neither_end_at_once_nor_fall_asleep()
    {
        var conqueredPolands = 0;
        foreach (var seed in Seeds)
        {
            using var war = new ComputerWar(seed);
            var capital = FindCapital(Poland, war);
            war.PlayUntil(turn: 10);
            conqueredPolands += war.Battle.GetProvinceOwnerId(capital) == Poland ? 0 : 1;
            CheckTheRest(war);
        }
        Assert.True(conqueredPolands >= 4, $"Poland has lost its capital by turn 10 in {conqueredPolands} of 5 wars");
    }

    private static void CheckTheRest(ComputerWar war)
    {
        war.PlayUntil(turn: 20);
        for (var i = 0; i < war.Players.playersTotal; i++)
            Assert.True(CountConquests(war.Players.GetPlayerAt(i), war) <= MostConquests, "Somebody runs over Europe");
        var conquestsUntilNow = war.ConquestsTotal;
        war.PlayUntil(turn: 60);
        Assert.True(war.ConquestsTotal > conquestsUntilNow, "No province changes hands after turn 20");
        Assert.True(war.QuietFronts.Longest < 10, $"An army has left a much weaker enemy in peace for {war.QuietFronts.Longest} turns");
    }

    private static int CountConquests(IPlayer player, ComputerWar war) =>
        player.GetAllProvinces("land").Count(province => war.Battle.GetProvinceInitialOwnerId(province) != player.country.id);

    private static int FindCapital(int countryId, ComputerWar war) =>
        war.Battle.GetPlayer(countryId)!.GetAllProvinces("land").First(war.Battle.IsProvinceCapital);
}
