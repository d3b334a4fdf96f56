namespace MapRoom.Hud;

public interface IUnitDetailsView
{
    void ShowFor(IPlayerArmyTroopsUnit unit, Sprite? ownerFlag, bool allowReleaseUnit);
}
