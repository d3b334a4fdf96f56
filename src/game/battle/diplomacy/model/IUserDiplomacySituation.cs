namespace MapRoom.Diplomacy;

/// <summary>What the user's window and actions read of his diplomatic situation. Lists are built anew by every call.</summary>
public interface IUserDiplomacySituation
{
    event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged;

    int userCountryId { get; }

    int currentDiplomacyPoints { get; }

    int maxDiplomacyPoints { get; }

    Sprite? ownerCountryFlag { get; }

    void UpdatePlayersRatings();

    /// <summary>The strongest country first.</summary>
    IReadOnlyList<IDiplomacyCountryInfo> GetCountriesInfoFor(DiplomacyInfoType tabType);

    /// <summary>Country -1 stands for an empty tab: nothing can be started there.</summary>
    IReadOnlyList<IDiplomacyActionInfo> GetActionsInfoFor(DiplomacyInfoType tabType, int countryId);

    bool IsUserInTruceWithCountry(int countryId);

    /// <summary>Only for a country in truce with the user.</summary>
    int GetUserTruceDuration(int countryId);

    /// <summary>-1 when no ally has a rating above 0.</summary>
    int GetStrongestUserAllyId();

    /// <summary>The strongest first; equals keep the order of the alliance.</summary>
    IEnumerable<int> GetUserAlliesSortedByRatingIds();

    bool IsUserInAlliance();

    bool IsCountryInAlliance(int countryId);

    string GetCountryName(int countryId);

    string GetUserAlliesNames();

    string GetAlliesNames(int countryId);

    /// <summary>The country itself counts too. Empty when all have a truce.</summary>
    string GetAlliesOfCountryNotInTruceWithUserNames(int countryId);

    /// <summary>The user himself counts too. Empty when all have a truce.</summary>
    string GetAlliesOfUserNotInTruceWithCountryNames(int countryId);

    void PayFor(DiplomacyAction diplomacyAction);
}
