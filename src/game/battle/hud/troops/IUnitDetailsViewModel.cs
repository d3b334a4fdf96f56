namespace MapRoom.Hud;

public interface IUnitDetailsViewModel
{
    event TroopsUnitReleasedDelegate OnUnitReleased;

    void SetUnit(IPlayerArmyTroopsUnit unit);

    IUnitDetails? unitDetails { get; }

    /// <summary>Disbands the unit, if it may go and the user agrees.</summary>
    void ReleaseUnit();

    void ClearUnit();
}
