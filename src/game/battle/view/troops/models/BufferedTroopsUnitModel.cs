namespace MapRoom.BattleView;

public readonly record struct BufferedTroopsUnitModel(TroopsSetType troopsSet, TroopsUnitType unitType, ProvinceTroopsUnit3D model);
