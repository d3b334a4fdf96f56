namespace MapRoom.Profile;

public delegate void ContinueGameActionSelectedDelegate(bool startNewGame);

/// <summary>Asks whether to go on from the progress of an earlier installation.</summary>
public interface IContinueGameActionSelector
{
    void Show(ContinueGameActionSelectedDelegate selectedCallback);

    void Hide();
}
