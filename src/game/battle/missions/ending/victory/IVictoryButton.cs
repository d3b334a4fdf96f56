namespace MapRoom.Missions;

public interface IVictoryButton
{
    bool isShown { get; }

    void Show();
}
