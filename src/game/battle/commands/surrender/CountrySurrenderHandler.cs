namespace MapRoom.Commands;

/// <summary>
/// Takes a country out of the battle when its readiness runs out. It subscribes only at activation, because a restore raises the
/// event again for every stored readiness of 0.
/// </summary>
public sealed class CountrySurrenderHandler(
    IPlayersRepository playersRepository,
    ITransferProvincesHandler transferProvincesHandler,
    IProvinceAllocationHandler provinceAllocationHandler) : GameRegimeSyncActivationAction, ICountrySurrenderHandler
{
    private readonly HashSet<IPlayer> _indestructiblePlayers = [];

    public event ProvincesAllocatedDelegate? OnProvincesAllocated;

    public void SetIndestructibleFromFatigue(IPlayer player) => _indestructiblePlayers.Add(player);

    protected override void DoSyncActivation()
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            playersRepository.GetPlayerAt(i).OnDestroyedByFatigue += Surrender;
    }

    private void Surrender(IPlayer player)
    {
        if (player.isDestroyed || _indestructiblePlayers.Contains(player)
            || provinceAllocationHandler.Allocate(player) is not { } allocation)
            return;
        foreach (var provinceId in allocation.lostWaterProvinces)
            transferProvincesHandler.UpdateWaterProvince(provinceId);
        foreach (var (countryId, provincesIds) in allocation.allocatedProvincesPerCountry)
        {
            var receiver = playersRepository.GetPlayerByCountryId(countryId)!;
            foreach (var provinceId in provincesIds)
                transferProvincesHandler.Transfer(receiver, provinceId);
            OnProvincesAllocated?.Invoke(player.country.id, countryId, provincesIds);
        }
    }
}
