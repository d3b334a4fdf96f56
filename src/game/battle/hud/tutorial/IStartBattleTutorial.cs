namespace MapRoom.Hud;

public interface IStartBattleTutorial
{
    void Run();
}
