/*
 * Compares the list of countries with the ids that the rules use and with the sprites of the flag
 * atlas, and gathers the faults of all these checks in one list.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Are all countries there that the rules name, each once and with its flags?</summary>
public sealed class CountriesAreComplete : IQuestion
{
    private const string Address = "configs/countries", Flags = "graphics/atlas/flags";
    private const int TutorialCountry = 34;
    private static readonly string[] FlagKinds = ["ordinary", "big", "corner"];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var countries = pack.Get<CountriesConfig>(Address).countries;
        var ids = countries.Select(country => country.id).ToArray();
        // Each country asks for three sprites: a flagSpriteName of «x» needs ordinary-x, big-x and
        // corner-x.
        var flags = from country in countries from kind in FlagKinds select ($"{kind}-{country.flagSpriteName}", $"{Address}.json: country {country.id}, flagSpriteName");
        // These ids must be in the list but are let off the minimum of techsResearchAmount.
        // TutorialCountry must be there too, yet is held to that minimum.
        int[] withoutPlayer = [Scenario.Neutral, Scenario.Ocean, Scenario.Guerrilla];
        return
        [
            .. Find.Repeated("the country", ids, $"{Address}.json"),
            .. Find.Missing("the country", [.. withoutPlayer, TutorialCountry], ids, $"{Address}.json"),
            .. Find.Unknown("flag", flags, pack.Sprites(Flags)),
            .. from country in countries where country.techsResearchAmount < 1 && !withoutPlayer.Contains(country.id) select $"{Address}.json: country {country.id}, techsResearchAmount is {country.techsResearchAmount}, expected 1 or more",
        ];
    }
}
