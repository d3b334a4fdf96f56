namespace MapRoom.BattleView;

/// <summary>Lends figures for what moves over the map. Whoever takes one gives it back.</summary>
public interface ITroopsUnits3DModelsBuffer
{
    BufferedTroopsUnitModel GetModelFor(TroopsSetType troopsSet, TroopsUnitType unitType, int unitLevel);
    void ReleaseModel(BufferedTroopsUnitModel bufferedModel);
}
