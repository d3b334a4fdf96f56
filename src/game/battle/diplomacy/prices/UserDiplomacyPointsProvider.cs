/*
 * Keeps the user's stock of diplomacy points between zero and a maximum and adds an income at the
 * start of a turn. LoadData must run first: it picks the parameters for the chosen scenario and
 * country, then sets the start points. Perform and outside writers go through the
 * currentDiplomacyPoints setter, which clamps the value and tells listeners. Income and maximum
 * are asked of the bonuses on each read, so they follow a changed bonus.
 */
namespace MapRoom.Diplomacy;

public sealed class UserDiplomacyPointsProvider
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig, IDiplomacyBonusesRepository>, IBattleTurnStartAction,
        IUserDiplomacyPointsProvider
{
    private const string Address = "configs/diplomacy_points";

    private DiplomacyPointsParameters _parameters = null!;
    private IDiplomacyBonusesProvider _bonuses = null!;
    private IMaxDiplomacyPointsProvider _maxPointsProvider = null!;
    private int _currentPoints;

    public event DiplomacyPointsAmountChanged? OnDiplomacyPointsAmountChanged;

    public int currentDiplomacyPoints
    {
        get => _currentPoints;
        // With a maximum of 10, a value of 12 is stored as 10 and -3 as 0. Listeners are told even
        // if the amount stays the same.
        set
        {
            _currentPoints = Math.Max(Math.Min(value, maxDiplomacyPoints), 0);
            OnDiplomacyPointsAmountChanged?.Invoke(_currentPoints, maxDiplomacyPoints);
        }
    }

    public int maxDiplomacyPoints => _maxPointsProvider.maxDiplomacyPoints;

    public int pointsPerTurn => _bonuses.GetDiplomacyPointsIncome(_parameters.pointsPerTurn);

    public void ChangeMaxDiplomacyPointsProvider(IMaxDiplomacyPointsProvider maxPointsProvider)
    {
        // The setter runs again because the new maximum may lie below the current points, and
        // listeners show both numbers.
        _maxPointsProvider = maxPointsProvider;
        currentDiplomacyPoints = _currentPoints;
    }

    public void Perform() => currentDiplomacyPoints += pointsPerTurn;

    public override IEnumerator LoadData(
        IAssetsContainer assetsContainer, IBattleConfig battleConfig, IDiplomacyBonusesRepository diplomacyBonusesRepository)
    {
        var config = assetsContainer.LoadAssetAsync<DiplomacyPointsConfig>(Address);
        yield return config;
        _parameters = FindParameters(config.Demand(), battleConfig.selectedScenarioId, battleConfig.userCountryId);
        _bonuses = diplomacyBonusesRepository.GetProviderForCountry(battleConfig.userCountryId)!;
        // Must precede the start points: the setter reads the maximum from this provider.
        _maxPointsProvider = new LimitedDiplomacyPointsProvider(_parameters, _bonuses);
        currentDiplomacyPoints = _parameters.startPoints;
    }

    private static DiplomacyPointsParameters FindParameters(DiplomacyPointsConfig config, string scenarioId, int countryId) =>
        Array.Find(config.parameters, entry => entry.scenarioId == scenarioId && entry.countryId == countryId)?.pointsParameters
        ?? throw new InvalidDataException($"'{Address}' has no entry for country {countryId} in the scenario '{scenarioId}'. Add one.");

    private sealed class LimitedDiplomacyPointsProvider(DiplomacyPointsParameters parameters, IDiplomacyBonusesProvider bonuses)
        : BaseObject, IMaxDiplomacyPointsProvider
    {
        public int maxDiplomacyPoints => bonuses.GetMaxDiplomacyPoints(parameters.maxPoints);
    }
}
