namespace MapRoom.World;

public sealed class DestroyedCountriesSeas(IBattle battle) : AsyncDataInitializer<IPlayersRepository>, IDestroyedCountriesSeas
{
    public event DestroyedCountrySeaFreedDelegate? OnSeaFreed;

    public override IEnumerator LoadData(IPlayersRepository playersRepository)
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            playersRepository.GetPlayerAt(i).OnDestroyed += FreeSeasOf;
        yield break;
    }

    private void FreeSeasOf(IPlayer player)
    {
        for (var i = player.provincesTotal - 1; i >= 0; i--)
        {
            var provinceId = player.GetProvinceAt(i);
            battle.SetWaterProvinceNeutral(provinceId);
            OnSeaFreed?.Invoke(provinceId);
        }
    }
}
