namespace MapRoom.Ai;

/// <summary>Provinces where an enemy has troops: either the seas or the land.</summary>
internal sealed class EnemyTroopsFilter(int playerCountryId, bool atSea) : ITargetNeighbourFilter
{
    public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
        battle.IsWaterProvince(neighbour.provinceId) == atSea
        && battle.IsEnemyProvince(neighbour.provinceId, playerCountryId)
        && battle.HasTroopsIn(neighbour.provinceId);
}
