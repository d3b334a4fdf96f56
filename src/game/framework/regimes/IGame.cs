namespace MapRoom.Framework;

public interface IGame
{
    void Start();

    void LoadRegime(string regimeId);

    void RestartGame();
}
