/*
 * Plays a seeded war between computer players to turn 20 and checks after each round that the
 * provinces where a country can place tanks are still its own.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class EconomyInWarTests
{
    /// <summary>Arriving troops occupy their province, so a stale base would be a conquest without a fight.</summary>
    [Fact]
    public void Bases_follow_their_owners_through_a_war()
    {
        using var war = new ComputerWar(seed: 1);
        var locations = war.Get<ILandReinforcementsLocationsProvider>();
        while (war.Battle.turnNumber < 20)
        {
            war.PlayRound();
            foreach (var player in war.Players.All())
                Assert.All(locations.GetAvailableStrategicalProvincesFor(player.country.id, TroopsUnitType.Tanks),
                    province => Assert.True(player.IsOwnerOf(province), $"Country {player.country.id} has lost its base {province}"));
        }

        // Without a conquest no base could have changed hands, and the checks above would prove
        // nothing.
        Assert.NotEqual(0, war.ConquestsTotal);
    }
}
