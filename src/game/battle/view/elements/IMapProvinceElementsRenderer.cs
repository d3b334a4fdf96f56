namespace MapRoom.BattleView;

/// <summary>One thing that the map shows of every province: its colour, fronts, fortifications, sea routes, troops' details.</summary>
public interface IMapProvinceElementsRenderer
{
    void SyncProvinceElementsWithBattle(int provinceId, IBattle battle) =>
        CreateProvinceElementsUpdateOperation(provinceId, battle).Perform();

    /// <summary>Takes the values as they are now, to show them when their clip is played.</summary>
    IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle);
}
