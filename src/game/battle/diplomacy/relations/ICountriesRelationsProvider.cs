namespace MapRoom.Diplomacy;

public delegate void TruceDelegate(ITruce truce);

public delegate void ClearAllTrucesDelegate();

public delegate void WarStartedDelegate(int aggressorCountryId, int victimCountryId);

public delegate void WarBetweenCountriesFinished(int countryId1, int countryId2);

public delegate void CountryWasBetrayed(int traitorId, int victimId);

public delegate void CountryLeftAlliance(int countyId, IAlliance alliance);

public delegate void CountryJoinAlliance(int oldMemberId, int newMemberId);

public delegate void TransferOfEnemies(IAlliance alliance, IAlliance participantAlliance, IAlliance enemyAlliance);

public delegate void CountryDestroyed(int countryId);

/// <summary>Who is at war, allied or in truce with whom; the only place where that changes.</summary>
public interface ICountriesRelationsProvider
{
    /// <summary>The truce is already in the records of both countries.</summary>
    event TruceDelegate OnTruceStarted;

    /// <summary>The truce is no longer in the records. A destroyed country alone keeps it in its own.</summary>
    event TruceDelegate OnTruceFinished;

    event ClearAllTrucesDelegate OnAllTrucesCleared;

    event WarStartedDelegate OnWarStarted;

    /// <summary>Peace between two alliances, or a truce between two countries.</summary>
    event WarBetweenCountriesFinished OnWarFinished;

    /// <summary>A truce was broken by war.</summary>
    event CountryWasBetrayed OnCountryBetrayed;

    event CountryLeftAlliance OnCountryLeftAlliance;

    event CountryJoinAlliance OnCountryPlansToJoinAlliance;

    event CountryJoinAlliance OnCountryJoinedAlliance;

    event TransferOfEnemies OnTransferEnemies;

    event CountryDestroyed OnCountryDestroyed;

    /// <summary>For those who cache what countries are to each other. Raised after the change, also for pending enemies.</summary>
    event Action OnAnyRelationChanged;

    /// <summary>While false, relations don't change.</summary>
    bool isDiplomacyActive { get; }

    int userCountryId { get; }

    float userReadiness { get; }

    /// <summary>Alliances of two or more members.</summary>
    int alliancesTotal { get; }

    /// <summary>Without destroyed countries.</summary>
    IEnumerable<ICountryDiplomacy> allCountriesDiplomacies { get; }

    /// <summary>By position among the alliances of two or more members, not by <see cref="IAlliance.index"/>.</summary>
    IAlliance GetAllianceAt(int index);

    IAlliance GetAllianceWith(int countryId);

    ICountryDiplomacy GetUserDiplomacy();

    ICountryDiplomacy GetCountryDiplomacy(int countryId);

    /// <summary>None for a country with itself and for countries without relations.</summary>
    CountriesRelations GetCountriesRelations(int countryId1, int countryId2, bool includeDestroyedCountries);

    /// <summary>The relation of the two alliances; truces don't count.</summary>
    CountriesRelations GetCountriesAlliancesRelations(int countryId1, int countryId2, bool includeDestroyedCountries);

    string GetCountryName(int countryId);

    string GetAlliesNames(int countryId);

    void FinishTruce(ITruce truce);

    /// <summary>The turns are the length of a truce; other relations ignore them.</summary>
    void ChangeRelations(int country1Id, int country2Id, CountriesRelations relations, int turns);

    void ExitAlliance(int countryId);

    void AddUserPendingEnemy(int enemyId);

    void RemoveUserPendingEnemy(int enemyId);
}
