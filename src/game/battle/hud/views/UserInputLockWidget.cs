namespace MapRoom.Hud;

/// <summary>An invisible sheet over the whole screen.</summary>
public sealed class UserInputLockWidget : GuiWidget, IUserInputLockView
{
    /// <summary>Whoever asked for the lock gives it back when he is done, whatever has been opened since.</summary>
    public override bool closesBelowOthers => true;

    public override bool isModal => true;

    public void Show() => Open();

    public void BringToFront() => Layer.BringToFront();

    public void Hide() => Close();
}
