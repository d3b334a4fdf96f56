namespace MapRoom.ContentCheck;

/// <summary>
/// Does each country of a scenario stand in one alliance, alone or with others? One that is left out can never be at war.
/// </summary>
public sealed class RelationsNameEveryPlayer : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
        {
            var address = $"configs/relations/{scenario.Key}";
            var alliances = pack.Get<StartCountriesRelationsConfig>(address).alliances;
            var here = faults.In(address);
            here.Exactly("country", alliances.SelectMany(alliance => alliance.participants), scenario.Players);
            here.Expect(alliances.All(alliance => alliance.participants.Count > 0), "an alliance has no participants");
            here.Expect(alliances.Count(alliance => alliance.participants.Count > 1) <= scenario.Players.Length / 2,
                "there are more alliances than countries can fill");
        }
    }
}
