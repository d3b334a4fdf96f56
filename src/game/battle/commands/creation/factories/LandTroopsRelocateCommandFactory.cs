namespace MapRoom.Commands;

public sealed class LandTroopsRelocateCommandFactory(IPlayer userPlayer, IBattle battle) : RelocateTroopsCommandFactory(userPlayer, battle)
{
    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Land;
}
