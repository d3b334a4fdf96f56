namespace MapRoom.Profile;

public interface IContinueGameActionSelectorView
{
    event Action<bool> OnStartNewGame;

    void Show();

    void Destroy();
}
