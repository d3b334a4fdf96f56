namespace MapRoom.Economy;

/// <summary>
/// Troops arrive in strategical provinces, some turns after their capture. A country without a usable one has one ordinary
/// province as its temporary location.
/// </summary>
public sealed class LandReinforcementsLocationsProvider
    : AsyncDataInitializer<IPlayersRepository, IProvincesRepository>, ILandReinforcementsLocationsProvider, IBattleProgressChunk
{
    private readonly HashSet<(int countryId, TroopsUnitType unitType)> _everywhereAvailableUnits = [];
    private readonly IBattle _battle;
    private readonly IRandom _random;
    private readonly BasesTable _bases;

    public LandReinforcementsLocationsProvider(IBattle battle, IRandom random, IGeneralGameConfig config)
    {
        _battle = battle;
        _random = random;
        _bases = new BasesTable(config.strategicalProvincesUnlockCooldown);
        battle.OnProvinceOwnerChanged += FollowOwner;
        battle.OnNewTurnStarted += CountDown;
    }

    public string progressChunkId => "land_r_loc";

    public void SetUnitTypeEverywhereAvailableFor(int countryId, TroopsUnitType unitType) =>
        _everywhereAvailableUnits.Add((countryId, unitType));

    public bool IsUnitTypeEverywhereAvailableFor(int countryId, TroopsUnitType unitType) =>
        _everywhereAvailableUnits.Contains((countryId, unitType));

    public bool HasCountryStrategicalProvinces(int playerCountryId, TroopsUnitType unitType) =>
        IsUnitTypeEverywhereAvailableFor(playerCountryId, unitType) || _bases.Find(playerCountryId) is { usable.Count: > 0 };

    public IReadOnlyList<int> GetAvailableStrategicalProvincesFor(int playerCountryId, TroopsUnitType unitType) =>
        IsUnitTypeEverywhereAvailableFor(playerCountryId, unitType)
            ? GetLandOf(playerCountryId)
            : _bases.Find(playerCountryId)?.usable ?? [];

    public override IEnumerator LoadData(IPlayersRepository players, IProvincesRepository provinces)
    {
        _bases.Fill(players, provinces, static province => province.isStrategical);
        foreach (var player in players.All())
            EnsureLocation(player.country.id);
        yield break;
    }

    public byte[] GetInternalProgressChunkState() => _bases.Save();

    public void RestoreInternalProgressChunkStateFrom(byte[] save) => _bases.Restore(save, _battle);

    private void FollowOwner(int oldOwnerId, int newOwnerId, int provinceId)
    {
        if (_battle.IsProvinceStrategical(provinceId))
        {
            _bases.HandOver(provinceId, oldOwnerId, newOwnerId);
            EnsureLocation(oldOwnerId);
        }
        else if (!_battle.IsWaterProvince(provinceId))
            HandOverOrdinaryProvince(provinceId, oldOwnerId, newOwnerId);
    }

    private void HandOverOrdinaryProvince(int provinceId, int oldOwnerId, int newOwnerId)
    {
        if (_bases.Find(oldOwnerId) is { } loser && loser.usable.Remove(provinceId))
            EnsureLocation(oldOwnerId);
        if (_bases.Find(newOwnerId) is { usable.Count: 0 } winner)
            winner.usable.Add(provinceId);
    }

    private void EnsureLocation(int countryId)
    {
        if (_bases.Find(countryId) is not { usable.Count: 0 } bases)
            return;
        var candidates = GetLandOf(countryId);
        candidates.RemoveAll(bases.IsLocked);
        if (candidates.Count > 0)
            bases.usable.Add(candidates[_random.Between(0, candidates.Count)]);
    }

    /// <summary>The first base that opens takes the place of the temporary location.</summary>
    private void CountDown()
    {
        _bases.CountDown();
        foreach (var bases in _bases.all)
            if (bases.usable.Count > 1 && !_battle.IsProvinceStrategical(bases.usable[0]))
                bases.usable.RemoveAt(0);
    }

    private List<int> GetLandOf(int countryId) => _battle.GetPlayer(countryId)?.GetAllProvinces(LandProvincesFilter.FILTER_ID) ?? [];
}
