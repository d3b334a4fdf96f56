namespace MapRoom.ContentCheck;

/// <summary>Are all countries there that the rules name, each once and with its flags?</summary>
public sealed class CountriesAreComplete : IContentCheck
{
    private const string Address = "configs/countries";
    private const int TutorialCountry = 34;
    private static readonly int[] WithoutPlayer = [Scenario.Neutral, Scenario.Ocean, Scenario.Guerrilla];
    private static readonly string[] FlagKinds = ["ordinary", "big", "corner"];

    public void Run(Pack pack, Faults faults)
    {
        var countries = pack.Get<CountriesConfig>(Address).countries;
        var flags = pack.Sprites("graphics/atlas/flags");
        var ids = Array.ConvertAll(countries, country => country.id);
        faults.In(Address).Once("country", ids);
        faults.In(Address).Complete("country", ids, WithoutPlayer.Append(TutorialCountry));
        foreach (var country in countries)
        {
            var here = faults.In(Address).At($"country {country.id}");
            here.At("flagSpriteName").Known("flag", FlagKinds.Select(kind => $"{kind}-{country.flagSpriteName}"), flags);
            here.Expect(country.techsResearchAmount > 0 || WithoutPlayer.Contains(country.id), "techsResearchAmount must be 1 or more");
        }
    }
}
