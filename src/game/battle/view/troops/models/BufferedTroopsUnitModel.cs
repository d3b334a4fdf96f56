namespace MapRoom.BattleView;

public readonly record struct BufferedTroopsUnitModel(TroopsUnitTemplate template, ProvinceTroopsUnit3D model);
