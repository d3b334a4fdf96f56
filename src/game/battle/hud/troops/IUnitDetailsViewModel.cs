namespace MapRoom.Hud;

public interface IUnitDetailsViewModel
{
    void SetUnit(IPlayerArmyTroopsUnit unit);

    IUnitDetails? unitDetails { get; }

    void ClearUnit();
}
