namespace MapRoom.Hud;

/// <summary>What the player may click during a step.</summary>
public enum TutorialInputTarget
{
    TapAnyWhere = 0,
    Province = 1,
    Gui = 2,
}
