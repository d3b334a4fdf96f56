namespace MapRoom.Commands;

internal sealed record TroopsSelectorWidgetTitleIcon(BattleCommandType commandType, string sprite);
