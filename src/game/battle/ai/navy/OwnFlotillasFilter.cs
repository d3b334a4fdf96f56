using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Accepts seas where the player has ships and the given number of free slots.</summary>
internal sealed class OwnFlotillasFilter(IPlayer player, int freeSlotsRequiredTotal) : ITargetNeighbourFilter
{
    public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
        battle.IsWaterProvince(neighbour.provinceId)
        && player.IsOwnerOf(neighbour.provinceId)
        && battle.HasTroopsAt(neighbour.provinceId)
        && player.GetFreeSlots(neighbour.provinceId, TroopsBranch.Navy) >= freeSlotsRequiredTotal;
}
