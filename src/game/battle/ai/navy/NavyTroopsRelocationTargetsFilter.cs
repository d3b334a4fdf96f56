namespace MapRoom.Ai;

/// <summary>Accepts seas that a whole flotilla can enter without a fight: neutral ones, and the player's own with enough room.</summary>
internal sealed class NavyTroopsRelocationTargetsFilter(IPlayer player, int desiredFreeSlots) : ITargetNeighbourFilter
{
    public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) => player.IsOwnerOf(neighbour.provinceId)
        ? battle.IsWaterProvince(neighbour.provinceId) && player.GetFreeSlots(neighbour.provinceId, TroopsBranch.Navy) >= desiredFreeSlots
        : battle.IsNeutralWaterProvince(neighbour.provinceId);
}
