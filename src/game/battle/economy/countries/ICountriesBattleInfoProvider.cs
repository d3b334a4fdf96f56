namespace MapRoom.Economy;

/// <summary>Each country's level, experience and chosen ability in this battle. None of them changes while it lasts.</summary>
public interface ICountriesBattleInfoProvider
{
    int GetLevelFor(int countryId);

    /// <summary>Computer players take their first unique ability.</summary>
    int GetChosenUniqieAbilityIndex(int countryId);

    IPassiveAbility? GetUniqiePassiveAbilityInfo(int countryId, int index);

    /// <summary>The ordinary abilities; none for a country without an entry.</summary>
    IEnumerable<IPassiveAbility>? GetAllPassiveAbilitiesAvailableAt(int countryId, int level);

    int GetCountryExperience(int countryId);
}
