namespace MapRoom.Diplomacy;

public sealed class UserDiplomacyInfoProvider(
    ICountriesRelationsProvider relationsProvider,
    IPlayersRatingCounter ratingCounter,
    IUserDiplomacyActionsAplicator actionsAplicator,
    IResourcesPaymentTransaction resources) : BaseObject, IDiplomacyInfoProvider
{
    public const int NoCountry = -1;

    private readonly DiplomacyActionsMenu _actionsMenu = new(relationsProvider, actionsAplicator, resources);

    public event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged
    {
        add => actionsAplicator.OnDiplomacyPointsAmountChanged += value;
        remove => actionsAplicator.OnDiplomacyPointsAmountChanged -= value;
    }

    public int userCountryId => relationsProvider.userCountryId;

    public int currentDiplomacyPoints => actionsAplicator.currentDiplomacyPoints;

    public int maxDiplomacyPoints => actionsAplicator.maxDiplomacyPoints;

    public Sprite? ownerCountryFlag => user.country.GetFlag(CountryFlag.Corner);

    private ICountryDiplomacy user => relationsProvider.GetUserDiplomacy();

    public void UpdatePlayersRatings() => ratingCounter.CalculateRatings();

    public IReadOnlyList<IDiplomacyCountryInfo> GetCountriesInfoFor(DiplomacyInfoType tabType) =>
        [.. GetCountriesOf(tabType).Where(id => id != userCountryId).OrderByDescending(ratingCounter.GetRatingFor).Select(Describe)];

    public IReadOnlyList<IDiplomacyActionInfo> GetActionsInfoFor(DiplomacyInfoType tabType, int countryId) =>
        _actionsMenu.ListFor(tabType, countryId);

    public bool IsUserInTruceWithCountry(int countryId) => user.IsInTruceWith(countryId);

    public int GetUserTruceDuration(int countryId) => user.GetTruceWith(countryId).turnsTillEnd;

    public int GetStrongestUserAllyId() =>
        GetUserAlliesSortedByRatingIds().FirstOrDefault(id => ratingCounter.GetRatingFor(id) > 0, NoCountry);

    public IEnumerable<int> GetUserAlliesSortedByRatingIds() =>
        [.. user.alliance.allianceParticipants.Where(id => id != userCountryId).OrderByDescending(ratingCounter.GetRatingFor)];

    public bool IsUserInAlliance() => IsCountryInAlliance(userCountryId);

    public bool IsCountryInAlliance(int countryId) => !relationsProvider.GetAllianceWith(countryId).isEmpty;

    public string GetCountryName(int countryId) => relationsProvider.GetCountryName(countryId);

    public string GetUserAlliesNames() => GetAlliesNames(userCountryId);

    public string GetAlliesNames(int countryId) => relationsProvider.GetAlliesNames(countryId);

    public string GetAlliesOfCountryNotInTruceWithUserNames(int countryId) => NameMembersWithoutTruce(countryId, userCountryId);

    public string GetAlliesOfUserNotInTruceWithCountryNames(int countryId) => NameMembersWithoutTruce(userCountryId, countryId);

    public void PayFor(DiplomacyAction diplomacyAction) => actionsAplicator.PayFor(diplomacyAction);

    public void ChangeUserRelations(CountriesRelations relations, int countryId, int turns) =>
        relationsProvider.ChangeRelations(userCountryId, countryId, relations, turns);

    public void UserExitAlliance() => relationsProvider.ExitAlliance(userCountryId);

    public void BlockUserAction(int countryId, CountriesRelations relations) =>
        actionsAplicator.StartDiplomacyBlock(userCountryId, countryId, relations);

    private IEnumerable<int> GetCountriesOf(DiplomacyInfoType tabType) => tabType switch
    {
        DiplomacyInfoType.All => relationsProvider.allCountriesDiplomacies.Select(country => country.countryId),
        DiplomacyInfoType.Allies => user.alliance.allianceParticipants,
        DiplomacyInfoType.Enemies => user.alliance.allianceEnemies.SelectMany(enemy => enemy.allianceParticipants)
            .Except(user.truceCountries),
        DiplomacyInfoType.Truces => user.truceCountries,
        _ => throw new ArgumentException($"Unknown type of diplomacy view tab: {tabType}"),
    };

    private DiplomacyCountryInfo Describe(int countryId)
    {
        var record = relationsProvider.GetCountryDiplomacy(countryId);
        var relations = record.GetRelationTo(user);
        var turns = relations == CountriesRelations.Truce ? GetUserTruceDuration(countryId) : -1;
        return new(
            countryId, record.country.GetFlag(CountryFlag.Ordinary), record.country.localizedName, relations, turns, record.alliance.index);
    }

    private string NameMembersWithoutTruce(int memberId, int otherCountryId)
    {
        var partners = relationsProvider.GetCountryDiplomacy(otherCountryId).truceCountries;
        return string.Join(", ", relationsProvider.GetAllianceWith(memberId).allianceParticipants.Except(partners).Select(GetCountryName));
    }

    private sealed record DiplomacyCountryInfo(
        int countryId, Sprite? countryFlag, string countryName, CountriesRelations relations, int turns,
        int allianceIndex) : IDiplomacyCountryInfo;
}
