namespace MapRoom.Hud;

public delegate void HudButtonClickedDelegate();

public interface IBattleProgressActionsGroup
{
    event HudButtonClickedDelegate OnHudButtonClicked;
}
