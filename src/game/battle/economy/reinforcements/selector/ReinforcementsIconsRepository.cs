namespace MapRoom.Economy;

public sealed class ReinforcementsIconsRepository : AsyncDataInitializer<IAssetsContainer, IPlayer>, IReinforcementsIconsRepository
{
    private ReinforcementsIconsAtlas _atlas = new([], []);

    public string GetSmallIcon(TroopsUnitType unitType, int level) => _atlas.GetSmallIcon(unitType, level);

    public string GetBigIcon(TroopsUnitType unitType, int level) => _atlas.GetBigIcon(unitType, level);

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IPlayer userPlayer)
    {
        var atlas = assetsContainer.LoadAssetAsync<ReinforcementsIconsAtlas>(GetAddress(userPlayer.country.troopsSet));
        yield return atlas;
        _atlas = atlas.Demand();
    }

    private static string GetAddress(TroopsSetType troopsSet) => troopsSet switch
    {
        TroopsSetType.Allies => "configs/reinforcements_atlas_allies",
        TroopsSetType.Ussr => "configs/reinforcements_atlas_ussr",
        _ => "configs/reinforcements_atlas_axis",
    };
}
