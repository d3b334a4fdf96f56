namespace MapRoom.Commands;

public sealed class NavyTroopsRelocateCommandFactory(IPlayer userPlayer, IBattle battle) : RelocateTroopsCommandFactory(userPlayer, battle)
{
    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Navy;

    protected override bool DestinationOwnerValid(int destinationProvinceId) =>
        base.DestinationOwnerValid(destinationProvinceId) || battle.IsNeutralWaterProvince(destinationProvinceId);
}
