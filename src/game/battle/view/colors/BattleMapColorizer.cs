namespace MapRoom.BattleView;

/// <summary>Brings the whole map in line with the battle that was loaded or restored.</summary>
public sealed class BattleMapColorizer : AsyncDataInitializer<IBattle, IProvincesRepository, IReadOnlyList<IMapProvinceElementsRenderer>>
{
    public override IEnumerator LoadData(
        IBattle battle, IProvincesRepository provinces, IReadOnlyList<IMapProvinceElementsRenderer> renderers)
    {
        for (var i = 0; i < provinces.provincesTotal; i++)
            foreach (var renderer in renderers)
                renderer.SyncProvinceElementsWithBattle(provinces.GetProvinceAt(i).id, battle);
        yield break;
    }
}
