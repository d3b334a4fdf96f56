namespace MapRoom.BattleView;

public readonly record struct BufferedTroopsUnitModel(TroopsUnitTemplate template, TroopsUnitType unitType, ProvinceTroopsUnit3D model);
