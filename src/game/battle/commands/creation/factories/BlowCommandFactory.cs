namespace MapRoom.Commands;

/// <summary>Strikes at range on provinces where somebody stands.</summary>
public abstract class BlowCommandFactory(IPlayer userPlayer, IBattle battle) : TroopsAttackCommandFactory(userPlayer, battle)
{
    public override BattleCommandType commandType => BattleCommandType.Blow;

    protected abstract bool canAttackWaterProvinces { get; }

    protected abstract bool DestinationProvinceReachableFrom(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch);

    protected override bool CanCreateMoveBetween(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        IsAttackable(destinationProvinceId)
        && battle.HasTroopsAt(destinationProvinceId)
        && DestinationProvinceReachableFrom(sourceProvinceId, destinationProvinceId, branch);

    protected override bool IsAttackable(int provinceId) =>
        base.IsAttackable(provinceId) && (canAttackWaterProvinces || !battle.IsWaterProvince(provinceId));
}
