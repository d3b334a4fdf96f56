namespace MapRoom.World;

/// <summary>The asset "configs/countries_key_features".</summary>
public sealed record CountriesKeyFeaturesConfig(CountryKeyFeatures[] countriesKeyFeatures);
