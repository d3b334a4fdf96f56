/*
 * Creates attacks whose size is limited by the room in the target province, counting the units
 * that already wait to move there.
 */
namespace MapRoom.Commands;

public sealed class AttackCommandFactory(IPlayer userPlayer, IBattle battle)
    : AttackCommandFactoryBase(BattleCommandType.Attack, userPlayer, battle)
{
    /// <summary>
    /// Once the waiting units fill a division no more can join, so an allowed attack has at least
    /// one free place.
    /// </summary>
    protected override bool CanJoinFight(int destinationProvinceId, int unitsWaitingMoveToDestinationTotal) =>
        unitsWaitingMoveToDestinationTotal < PlayerArmy.MAX_UNITS_IN_DIVISION;

    /// <summary>All attackers must find room in the province that they take.</summary>
    protected override int GetDesiredCommandParticipants(
        int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        PlayerArmy.MAX_UNITS_IN_DIVISION - unitsWaitingMoveToDestinationTotal;
}
