/*
 * Answers what countries are to each other and holds the state that the changes and saves work on.
 * Each country's record points to its alliance, lone or shared; the active alliances list those of
 * two or more members, and a separate list holds the user's pending enemies. Queries by pair go
 * through TryFindSides, which chooses whose record to ask, and then compare records or alliances.
 * The records are filled by LoadData, and until then a lookup of a single country throws.
 */
using System.Diagnostics.CodeAnalysis;

namespace MapRoom.Diplomacy;

/// <summary>
/// Wars are held between alliances, truces between two countries. A truce only covers the war below it: when it ends, the
/// two are enemies again.
/// </summary>
public sealed partial class CountriesRelationsProvider
    : AsyncDataInitializer<IAssetsContainer, IPlayersRepository>, ICountriesRelationsProvider, IBattleProgressChunk
{
    private readonly IPlayer _userPlayer;
    private readonly IBattleConfig _battleConfig;
    private readonly CountriesDiplomacies _countries = new();
    private readonly ActiveAlliances _activeAlliances = new();
    /// <summary>
    /// Adding an id twice takes two removals to clear it.
    /// </summary>
    private readonly List<int> _pendingUserEnemies = [];
    private readonly RelationsLog _log;

    public CountriesRelationsProvider(IPlayer userPlayer, IBattleConfig battleConfig)
    {
        _userPlayer = userPlayer;
        _battleConfig = battleConfig;
        // The log gets the collection while it is still empty; LoadData fills the same object
        // later.
        _log = new RelationsLog(_countries);
    }

    public event TruceDelegate? OnTruceStarted;
    public event TruceDelegate? OnTruceFinished;
    public event ClearAllTrucesDelegate? OnAllTrucesCleared;
    public event WarStartedDelegate? OnWarStarted;
    public event WarBetweenCountriesFinished? OnWarFinished;
    public event CountryWasBetrayed? OnCountryBetrayed;
    public event CountryLeftAlliance? OnCountryLeftAlliance;
    public event CountryJoinAlliance? OnCountryPlansToJoinAlliance;
    public event CountryJoinAlliance? OnCountryJoinedAlliance;
    public event TransferOfEnemies? OnTransferEnemies;
    public event CountryDestroyed? OnCountryDestroyed;
    public event Action? OnAnyRelationChanged;

    public bool isDiplomacyActive => _battleConfig.isDiplomacyActive;

    public int userCountryId => _userPlayer.country.id;

    public float userReadiness => _userPlayer.readiness;

    public int alliancesTotal => _activeAlliances.count;

    /// <summary>
    /// Filtered anew on each walk, so a sequence kept by a caller drops countries destroyed since.
    /// </summary>
    public IEnumerable<ICountryDiplomacy> allCountriesDiplomacies => _countries.Where(country => !country.isDestroyed);

    /// <summary>
    /// Positions shift when an earlier alliance is removed, so one should not be kept across
    /// changes.
    /// </summary>
    public IAlliance GetAllianceAt(int index) => _activeAlliances[index];

    public IAlliance GetAllianceWith(int countryId) => _countries[countryId].alliance;

    public ICountryDiplomacy GetUserDiplomacy() => _countries[userCountryId];

    public ICountryDiplomacy GetCountryDiplomacy(int countryId) => _countries[countryId];

    public string GetCountryName(int countryId) => _log.NameOf(countryId);

    public string GetAlliesNames(int countryId) =>
        _log.NamesOf(GetAllianceWith(countryId).allianceParticipants.Where(member => member != countryId));

    public void AddUserPendingEnemy(int enemyId)
    {
        _pendingUserEnemies.Add(enemyId);
        // No record changes, but GetCountriesRelations now answers differently for this pair, so
        // cached answers are stale.
        TellChange();
    }

    public void RemoveUserPendingEnemy(int enemyId)
    {
        _pendingUserEnemies.Remove(enemyId);
        TellChange();
    }

    public CountriesRelations GetCountriesRelations(int countryId1, int countryId2, bool includeDestroyedCountries)
    {
        if (!TryFindSides(countryId1, countryId2, includeDestroyedCountries, out var viewpoint, out var target))
            return CountriesRelations.None;
        // Pending comes first and hides even a war between the alliances. With user country 1 and
        // 5 pending, the pair gives WaitingNeutral in either order.
        return IsPendingWithUser(viewpoint, target) ? CountriesRelations.WaitingNeutral : viewpoint.GetRelationTo(target);
    }

    /// <summary>
    /// Compares alliances alone, so two countries in truce still come out as enemies while their
    /// alliances are at war, and pending enemies make no difference.
    /// </summary>
    public CountriesRelations GetCountriesAlliancesRelations(int countryId1, int countryId2, bool includeDestroyedCountries) =>
        TryFindSides(countryId1, countryId2, includeDestroyedCountries, out var viewpoint, out var target)
            ? viewpoint.alliance.GetRelationsTo(target.alliance)
            : CountriesRelations.None;

    /// <summary>A destroyed country remembers its last relations, the others have forgotten it: so it is the one to ask.</summary>
    private bool TryFindSides(int countryId1, int countryId2, bool includeDestroyedCountries,
        [NotNullWhen(true)] out ICountryDiplomacy? viewpoint, [NotNullWhen(true)] out ICountryDiplomacy? target)
    {
        // The second country is asked about the first unless the first is destroyed. If 3 is
        // destroyed, both 3, 7 and 7, 3 end up asking 3.
        viewpoint = _countries.Find(countryId2);
        target = _countries.Find(countryId1);
        if (viewpoint == null || target == null)
            return false;
        if (target.isDestroyed)
            (viewpoint, target) = (target, viewpoint);
        // Without the flag, one destroyed country of the pair is enough for no answer, and the
        // callers return None.
        return includeDestroyedCountries || !(viewpoint.isDestroyed || target.isDestroyed);
    }

    /// <summary>
    /// The user may be on either side of the pair; a pair without the user is never pending.
    /// </summary>
    private bool IsPendingWithUser(ICountryDiplomacy viewpoint, ICountryDiplomacy target) => _pendingUserEnemies.Count > 0
        && (viewpoint.countryId == userCountryId && _pendingUserEnemies.Contains(target.countryId)
            || target.countryId == userCountryId && _pendingUserEnemies.Contains(viewpoint.countryId));
}
