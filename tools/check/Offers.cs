namespace MapRoom.ContentCheck;

/// <summary>The troops that a country can buy in a scenario.</summary>
internal static class Offers
{
    public const string Address = "configs/reinforcements";

    public static ReinforcementsSettings[] To(int country, Scenario scenario, Pack pack)
    {
        var config = pack.Get<ReinforcementsParameters>(Address);
        var ids = config.scenariosReinforcements.Where(row => row.scenarioId == scenario.Key && row.countryId == country)
            .SelectMany(row => row.availableReinforcements).ToHashSet();
        return Array.FindAll(config.availableReinforcements, offer => ids.Contains(offer.reinforcementsId));
    }
}
