namespace MapRoom.World;

/// <summary>The abilities, key features and levels of the countries.</summary>
public interface ICountriesInfoRepository
{
    /// <summary>The level that unlocks the country's last ability; 0 when it has none.</summary>
    int GetMaxLevelFor(int countryId);

    IPassiveAbility? GetUniquePassiveAbilityAt(int countryId, int index);

    int GetUniqiePassiveAbilitiesAmount(int countryId);

    /// <summary>The ordinary abilities; none for a country without an entry.</summary>
    IReadOnlyList<IPassiveAbility>? GetPassiveAbilitiesFor(int countryId);

    /// <summary>What this very level unlocks; a unique ability goes first.</summary>
    IPassiveAbility? GetPassiveAbilityForLevel(int countryId, int level);

    IReadOnlyList<Sprite> GetKeyFeaturesIconsFor(int countryId);

    string GetKeyFeatureDescriptionId(int countryId, int keyFeatureIndex);

    int GetExperienceForLevel(int level);
}
