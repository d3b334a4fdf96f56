namespace MapRoom.Hud;

public delegate void TroopsUnitReleasedDelegate();

public interface IUnitsReleaseOrder
{
    /// <summary>Removes the unit and pays its owner, without any check.</summary>
    void Perform(IPlayer unitOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, TroopsUnitReleasedDelegate? releasedCallback);
}
