namespace MapRoom.Meta;

/// <summary>The asset "configs/countries_tree".</summary>
public sealed record CountriesTreeConfig(CountryUnlockSettings[] countries);
