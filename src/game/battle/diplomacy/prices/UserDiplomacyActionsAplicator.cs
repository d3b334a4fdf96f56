namespace MapRoom.Diplomacy;

public sealed class UserDiplomacyActionsAplicator(IUserDiplomacyPointsProvider pointsProvider, IDiplomacyBlocksProvider blocksProvider)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig, IDiplomacyBonusesRepository>, IUserDiplomacyActionsAplicator
{
    private const string Address = "configs/diplomacy_actions";

    private Dictionary<DiplomacyAction, int> _basePrices = [];
    private IDiplomacyBonusesProvider _bonuses = null!;

    public event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged
    {
        add => pointsProvider.OnDiplomacyPointsAmountChanged += value;
        remove => pointsProvider.OnDiplomacyPointsAmountChanged -= value;
    }

    public int currentDiplomacyPoints
    {
        get => pointsProvider.currentDiplomacyPoints;
        set => pointsProvider.currentDiplomacyPoints = value;
    }

    public int maxDiplomacyPoints => pointsProvider.maxDiplomacyPoints;

    public bool IsEnoughPointsFor(DiplomacyAction diplomacyAction) => currentDiplomacyPoints >= GetPriceFor(diplomacyAction);

    public void PayFor(DiplomacyAction diplomacyAction)
    {
        if (_basePrices.ContainsKey(diplomacyAction))
            currentDiplomacyPoints -= GetPriceFor(diplomacyAction);
    }

    public int GetPriceFor(DiplomacyAction diplomacyAction) =>
        _basePrices.TryGetValue(diplomacyAction, out var basePrice) ? _bonuses.GetDiplomacyActionPrice(basePrice, diplomacyAction) : 0;

    public int GetCurrentTurnsBlocked(int fromCountryId, int toCountryId, CountriesRelations relations) =>
        blocksProvider.GetCurrentTurnsBlocked(fromCountryId, toCountryId, relations);

    public void StartDiplomacyBlock(int fromCountryId, int toCountryId, CountriesRelations relations) =>
        blocksProvider.StartDiplomacyBlock(fromCountryId, toCountryId, relations);

    public override IEnumerator LoadData(
        IAssetsContainer assetsContainer, IBattleConfig battleConfig, IDiplomacyBonusesRepository diplomacyBonusesRepository)
    {
        var config = assetsContainer.LoadAssetAsync<DiplomacyActionsConfig>(Address);
        yield return config;
        var scenarioId = battleConfig.selectedScenarioId;
        var scenario = Array.Find(config.Demand().scenarioDiplomacyParameters, entry => entry.scenarioId == scenarioId)
            ?? throw new InvalidDataException($"'{Address}' has no prices for the scenario '{scenarioId}'. Add them.");
        _basePrices = scenario.diplomacyActionsParameters.ToDictionary(entry => entry.diplomacyAction, entry => entry.price);
        _bonuses = diplomacyBonusesRepository.GetProviderForCountry(battleConfig.userCountryId)!;
    }
}
