namespace MapRoom.Hud;

/// <summary>The window about one unit.</summary>
public interface IUnitDetailsView
{
    void ShowFor(IPlayerArmyTroopsUnit unit, Sprite? ownerFlag, bool allowReleaseUnit);
}
