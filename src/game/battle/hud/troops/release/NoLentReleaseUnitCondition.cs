using MapRoom.Diplomacy;

namespace MapRoom.Hud;

public sealed class NoLentReleaseUnitCondition(ILendedDivisionsController lendedDivisions, IGuiEngine guiEngine)
    : RefusingReleaseUnitCondition(guiEngine, "battle/ID_CANNOT_RELEASE_LENT_UNIT")
{
    protected override bool Allows(IPlayer owner, IPlayerArmyTroopsUnit unit, int provinceId) => !lendedDivisions.IsLended(unit.id);
}
