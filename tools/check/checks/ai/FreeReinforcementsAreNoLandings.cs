namespace MapRoom.ContentCheck;

/// <summary>Does no ability give a landing for free? Computer players' landings are not counted, so it would stay free for ever.</summary>
public sealed class FreeReinforcementsAreNoLandings : IContentCheck
{
    private const string Address = "configs/countries_passive_abilities";
    private static readonly string[] FreeOffers = ["free_reinforcement_at_start", "free_reinforcement_after_war"];

    public void Run(Pack pack, Faults faults)
    {
        var landings = pack.Get<ReinforcementsParameters>("configs/reinforcements").availableReinforcements
            .Where(offer => offer.reinforcementsType == ReinforcementsType.LandingTroops).Select(offer => offer.reinforcementsId).ToArray();
        foreach (var country in pack.Get<CountriesPassiveAbilitiesConfig>(Address).countriesPassiveAbilities)
            foreach (var ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities))
                foreach (var effect in ability.effects.Where(effect => FreeOffers.Contains(effect.type)))
                    if (Array.Find(landings, offer => effect.parameters.Contains($"\"{offer}\"", StringComparison.Ordinal)) is { } landing)
                        faults.In(Address).At(ability.passiveAbilityDescriptionId)
                            .Add($"«{landing}» is a landing, which computer players would get free for ever; name another offer");
    }
}
