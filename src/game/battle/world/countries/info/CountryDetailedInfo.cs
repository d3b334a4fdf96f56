namespace MapRoom.World;

public sealed record CountryDetailedInfo(
    string countryNameId, Sprite? countryFlag, int level, int currentExperience, int maxExperience, IReadOnlyList<Sprite> keyFeaturesIcons,
    string uniqueAbilityDescription, IReadOnlyList<ICountryPassiveAbilityInfo> passiveAbilitiesInfo) : ICountryDetailedInfo;
