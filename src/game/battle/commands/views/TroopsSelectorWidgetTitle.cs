namespace MapRoom.Commands;

internal sealed record TroopsSelectorWidgetTitle(BattleCommandType commandType, string titleLocalizationId);
