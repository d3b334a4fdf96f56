namespace MapRoom.Missions;

public interface IEndGameView
{
    event GuiWidgetClosedDelegate OnClosed;

    void Show(IEndGameWidgetInfo info);
}
