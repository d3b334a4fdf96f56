namespace MapRoom.World;

/// <summary>"configs/countries".</summary>
public sealed record CountriesConfig(CountrySettings[] countries);
