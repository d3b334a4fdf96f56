namespace MapRoom.World;

/// <summary>The asset "configs/countries_passive_abilities".</summary>
public sealed record CountriesPassiveAbilitiesConfig(CountryPassiveAbilities[] countriesPassiveAbilities);
