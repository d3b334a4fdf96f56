namespace MapRoom.Hud;

/// <summary>A transparent full-screen overlay.</summary>
public sealed class UserInputLockWidget : GuiWidget, IUserInputLockView
{
    /// <summary>The lock is released by its owner even if other windows have opened above it.</summary>
    public override bool closesBelowOthers => true;

    public override bool isModal => true;

    public void Show() => Open();

    public void BringToFront() => layer.BringToFront();

    public void Hide() => Close();
}
