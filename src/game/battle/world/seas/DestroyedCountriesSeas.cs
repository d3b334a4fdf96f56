namespace MapRoom.World;

public sealed class DestroyedCountriesSeas(IBattle battle) : AsyncDataInitializer<IPlayersRepository>, IDestroyedCountriesSeas
{
    public event DestroyedCountrySeaFreedDelegate? OnSeaFreed;

    public override IEnumerator LoadData(IPlayersRepository playersRepository)
    {
        foreach (var player in playersRepository.All())
            player.OnDestroyed += RemoveWaterProvinceFromDestroyedCountry;
        yield break;
    }

    private void RemoveWaterProvinceFromDestroyedCountry(IPlayer player)
    {
        for (var i = player.provincesTotal - 1; i >= 0; i--)
        {
            var provinceId = player.GetProvinceAt(i);
            battle.SetWaterProvinceNeutral(provinceId);
            OnSeaFreed?.Invoke(provinceId);
        }
    }
}
