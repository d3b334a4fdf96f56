namespace MapRoom.Commands;

/// <summary>A support needs an attack to support and somebody to fight.</summary>
public sealed class SupportCommandFactory(IPlayer userPlayer, IBattle battle)
    : AttackCommandFactoryBase(BattleCommandType.Support, userPlayer, battle)
{
    protected override bool CanJoinFight(int destinationProvinceId, int unitsWaitingMoveToDestinationTotal) =>
        unitsWaitingMoveToDestinationTotal != 0
        && battle.GetUnitsTotalAt(destinationProvinceId, TroopsBranch.Land)
        + battle.GetUnitsTotalAt(destinationProvinceId, TroopsBranch.Navy) > 0;
}
