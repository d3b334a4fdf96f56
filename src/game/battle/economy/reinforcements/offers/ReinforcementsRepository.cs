namespace MapRoom.Economy;

public sealed partial class ReinforcementsRepository
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IReinforcementsRepository, IBattleProgressChunk
{
    private const string Address = "configs/reinforcements";
    private const int Never = -1;

    private readonly OrderedDictionary<int, List<Reinforcements>> _countriesReinforcements = [];
    private readonly OrderedDictionary<int, int> _countriesLastResetCooldownTurn = [];
    private readonly IBattle _battle;
    private readonly IEconomyBonusesRepository _economyBonuses;
    private int _maxReinforcementsCooldown;

    public ReinforcementsRepository(IBattle battle, IEconomyBonusesRepository economyBonuses)
    {
        (_battle, _economyBonuses) = (battle, economyBonuses);
        battle.OnNewTurnStarted += CountDown;
    }

    public int resetCooldownPrice { get; private set; }

    public string progressChunkId => "reinforcements";

    public IReadOnlyList<IReinforcements>? GetReinforcementsFor(int countryId) => _countriesReinforcements.GetValueOrDefault(countryId);

    public void LockReinforcement(int countryId, string reinforcementsEntityId) =>
        Find(countryId, reinforcementsEntityId)?.Lock(_maxReinforcementsCooldown);

    public bool CountryReinforcementsCooldownJustNotResetAtCurrentTurn(int countryId) =>
        _countriesLastResetCooldownTurn.GetValueOrDefault(countryId, Never) != _battle.turnNumber;

    public void ResetReinforcementsCooldown(int countryId)
    {
        _countriesLastResetCooldownTurn[countryId] = _battle.turnNumber;
        foreach (var offer in GetReinforcementsFor(countryId) ?? [])
            offer.turnsTillUnlock = 0;
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<ReinforcementsParameters>(Address);
        yield return config;
        var parameters = config.Demand();
        var scenarioId = battleConfig.selectedScenarioId.ToLowerInvariant();
        foreach (var country in parameters.scenariosReinforcements.Where(entry => entry.scenarioId == scenarioId))
            AddOffers(country, parameters.availableReinforcements);
        resetCooldownPrice = parameters.resetCooldownPrice;
        _maxReinforcementsCooldown = parameters.maxReinforcementsCooldown;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_countriesReinforcements.Count);
        foreach (var (countryId, offers) in _countriesReinforcements)
            WriteCooldowns(writer, countryId, offers);
        writer.Write(_countriesLastResetCooldownTurn.Count);
        foreach (var (countryId, turn) in _countriesLastResetCooldownTurn)
        {
            writer.Write(countryId);
            writer.Write(turn);
        }
    });

    /// <summary>A chunk may end early: the offers that it doesn't reach are simply free.</summary>
    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        try
        {
            for (var left = ReadCount(reader); left > 0; left--)
                ReadCooldowns(reader);
            ReadResetTurns(reader);
        }
        catch (EndOfStreamException)
        {
            Log.Line("The saved cooldowns of reinforcements end early");
        }
    }

    private static int ReadCount(BinaryReader reader) => reader.ReadCount(bytesOfEach: 0);

    private static void WriteCooldowns(BinaryWriter writer, int countryId, List<Reinforcements> offers)
    {
        writer.Write(countryId);
        writer.Write(offers.Count);
        foreach (var offer in offers)
        {
            writer.Write(offer.id);
            writer.Write(offer.turnsTillUnlock);
        }
    }

    /// <summary>Only the first offer of an id is ever locked, so the 0 of a second one must not free it.</summary>
    private void ReadCooldowns(BinaryReader reader)
    {
        var countryId = reader.ReadInt32();
        var restored = new HashSet<string>();
        for (var left = ReadCount(reader); left > 0; left--)
        {
            var id = reader.ReadString();
            var turns = reader.ReadInt32();
            if (restored.Add(id) && Find(countryId, id) is { } offer)
                offer.turnsTillUnlock = turns;
        }
    }

    private void ReadResetTurns(BinaryReader reader)
    {
        var count = ReadCount(reader);
        _countriesLastResetCooldownTurn.Clear();
        for (; count > 0; count--)
        {
            var countryId = reader.ReadInt32();
            _countriesLastResetCooldownTurn[countryId] = reader.ReadInt32();
        }
    }

    private void AddOffers(CountryScenarioReinforcementsSettings country, ReinforcementsSettings[] known)
    {
        if (_economyBonuses.GetProviderForCountry(country.countryId) is not { } bonuses) // it takes no part in the battle
            return;
        _countriesReinforcements.TryAdd(country.countryId, []);
        _countriesLastResetCooldownTurn.TryAdd(country.countryId, Never);
        foreach (var id in country.availableReinforcements)
            if (Array.Find(known, settings => settings.reinforcementsId == id) is { } found)
                _countriesReinforcements[country.countryId].Add(new Reinforcements(found, bonuses));
            else
                Log.Error($"{Address}: country {country.countryId} gets the offer '{id}'; add it to availableReinforcements");
    }

    private Reinforcements? Find(int countryId, string id) =>
        _countriesReinforcements.GetValueOrDefault(countryId)?.Find(offer => offer.id == id);

    private void CountDown()
    {
        foreach (var offers in _countriesReinforcements.Values)
            foreach (var offer in offers)
                offer.turnsTillUnlock = Math.Max(0, offer.turnsTillUnlock - 1);
    }
}
