/*
 * Sorts troops units into three kinds: land, navy and air.
 */
namespace MapRoom.BattleView;

public enum TroopsUnitKind
{
    land,
    navy,
    air,
}
