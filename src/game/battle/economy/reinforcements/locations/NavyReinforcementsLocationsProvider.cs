namespace MapRoom.Economy;

/// <summary>Ships are launched from docks, some turns after their capture.</summary>
public sealed class NavyReinforcementsLocationsProvider
    : AsyncDataInitializer<IPlayersRepository, IProvincesRepository>, INavyReinforcementsLocationsProvider, IBattleProgressChunk
{
    private readonly IBattle _battle;
    private readonly BasesTable _docks;

    public NavyReinforcementsLocationsProvider(IBattle battle, IGeneralGameConfig config)
    {
        _battle = battle;
        _docks = new BasesTable(config.dockProvincesUnlockCooldown);
        battle.OnProvinceOwnerChanged += FollowOwner;
        battle.OnNewTurnStarted += _docks.CountDown;
    }

    public string progressChunkId => "navy_r_loc";

    public bool HasCountryDockProvinces(int playerCountryId) => _docks.Find(playerCountryId) is { usable.Count: > 0 };

    public IReadOnlyList<int> GetAvailableReinforcementsDestinationProvincesFor(int playerCountryId)
    {
        var water = FindWaterBeforeDocks(playerCountryId);
        return [.. water.FindAll(id => _battle.GetProvinceOwnerId(id) == playerCountryId), .. water.FindAll(_battle.IsNeutralProvince)];
    }

    public override IEnumerator LoadData(IPlayersRepository players, IProvincesRepository provinces)
    {
        _docks.Fill(players, provinces, static province => province.dock);
        yield break;
    }

    public byte[] GetInternalProgressChunkState() => _docks.Save();

    public void RestoreInternalProgressChunkStateFrom(byte[] save) => _docks.Restore(save, _battle);

    private List<int> FindWaterBeforeDocks(int countryId) => (_docks.Find(countryId)?.usable ?? [])
        .SelectMany(_battle.GetProvinceNeighbours).Select(neighbour => neighbour.provinceId)
        .Where(_battle.IsWaterProvince).Distinct().ToList();

    private void FollowOwner(int oldOwnerId, int newOwnerId, int provinceId)
    {
        if (_battle.IsProvinceDock(provinceId))
            _docks.HandOver(provinceId, oldOwnerId, newOwnerId);
    }
}
