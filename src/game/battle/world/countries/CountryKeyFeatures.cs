namespace MapRoom.World;

public sealed record CountryKeyFeatures(int countryId, KeyFeatureParameters[] keyFeatures);
