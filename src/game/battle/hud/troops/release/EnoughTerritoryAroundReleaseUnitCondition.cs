namespace MapRoom.Hud;

/// <summary>Encircled troops cannot be turned into resources.</summary>
public sealed class EnoughTerritoryAroundReleaseUnitCondition(IBattle battle, IGuiEngine guiEngine, IGeneralGameConfig config)
    : RefusingReleaseUnitCondition(guiEngine, "battle/ID_CANNOT_RELEASE_UNIT_INSIDE_SMALL_TERRITORY",
        config.releaseUnitNativeProvincesAround.ToText())
{
    private readonly int _desiredProvincesAmount = config.releaseUnitNativeProvincesAround;

    protected override bool Allows(IPlayer owner, IPlayerArmyTroopsUnit unit, int provinceId) =>
        unit.troopsBranch == TroopsBranch.Navy || HasEnoughLandAround(owner, provinceId);

    private bool HasEnoughLandAround(IPlayer owner, int provinceId)
    {
        List<int> land = [provinceId];
        for (var i = 0; i < land.Count && land.Count < _desiredProvincesAmount; i++)
            foreach (var neighbour in battle.GetProvinceNeighbours(land[i]))
                if (neighbour.provinceId is var id && owner.IsOwnerOf(id) && !battle.IsWaterProvince(id) && !land.Contains(id))
                    land.Add(id);
        return land.Count >= _desiredProvincesAmount;
    }
}
