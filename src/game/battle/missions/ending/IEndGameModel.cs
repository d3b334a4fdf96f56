namespace MapRoom.Missions;

public interface IEndGameModel
{
    IEndGameWidgetInfo GetInfo(bool isVictory);

    void LeaveBattle();
}
