namespace MapRoom.Hud;

public interface IUserInputLockView : IDisposable
{
    /// <summary>Covers every other window.</summary>
    void Show();

    /// <summary>Covers the windows opened since it was shown.</summary>
    void BringToFront();

    void Hide();
}
