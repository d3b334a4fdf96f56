using MapRoom.Diplomacy;

namespace MapRoom.World;

/// <summary>Gives every sea province that closes routes a new pass when its owner changes.</summary>
public sealed class SeaRoutesPassesUpdateHandler(
    ILockedSeaRoutesProvider lockedSeaRoutesProvider, ICountriesRelationsProvider countriesRelations)
    : AsyncDataInitializer<IBattle, IProvincesRepository>
{
    public override IEnumerator LoadData(IBattle battle, IProvincesRepository provincesRepository)
    {
        for (var i = 0; i < provincesRepository.provincesTotal; i++)
            if (provincesRepository.GetProvinceAt(i) is { isOcean: true } water)
                SetPass(water.id, battle.GetProvinceOwnerId(water.id));
        battle.OnProvinceOwnerChanged += (_, newOwnerId, provinceId) => SetPass(provinceId, newOwnerId);
        yield break;
    }

    private void SetPass(int provinceId, int ownerId) =>
        lockedSeaRoutesProvider.SetSeaRoutesPass(provinceId, new SeaRoutesPass(ownerId, countriesRelations));
}
