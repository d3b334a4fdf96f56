using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Accepts provinces with enemy troops, either at sea or on land.</summary>
internal sealed class EnemyTroopsFilter(int playerCountryId, bool atSea) : ITargetNeighbourFilter
{
    public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
        battle.IsWaterProvince(neighbour.provinceId) == atSea
        && battle.IsEnemyProvince(neighbour.provinceId, playerCountryId)
        && battle.HasTroopsAt(neighbour.provinceId);
}
