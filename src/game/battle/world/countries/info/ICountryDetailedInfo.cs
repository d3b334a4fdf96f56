namespace MapRoom.World;

/// <summary>What the page of a country shows, in the menus and in a battle.</summary>
public interface ICountryDetailedInfo
{
    /// <summary>The <see cref="maxExperience"/> of a country that has reached its last level.</summary>
    const int NoNextLevel = -1;

    string countryNameId { get; }

    Sprite? countryFlag { get; }

    int level { get; }

    int currentExperience { get; }

    /// <summary>What the next level requires.</summary>
    int maxExperience { get; }

    IReadOnlyList<Sprite> keyFeaturesIcons { get; }

    /// <summary>Empty when the country has none.</summary>
    string uniqueAbilityDescription { get; }

    IReadOnlyList<ICountryPassiveAbilityInfo> passiveAbilitiesInfo { get; }
}
