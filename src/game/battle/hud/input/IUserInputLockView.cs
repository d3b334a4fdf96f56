namespace MapRoom.Hud;

public interface IUserInputLockView : IDisposable
{
    /// <summary>Covers every other window.</summary>
    void Show();

    /// <summary>Covers those opened since.</summary>
    void BringToFront();

    void Hide();
}
