using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>
/// Locks input while something loads, reference-counted. Without a message it stays invisible until the player clicks, since most
/// waits are too short to read.
/// </summary>
public sealed class WaitDialog : PopupDialog
{
    private Plate touch = null!;
    private Panel waitDialogGui = null!;
    private int _users;

    public override bool closesBelowOthers => true;

    public override bool isModal => true;

    public void Show(string message, bool localizeMessage)
    {
        if (_users++ == 0)
            Open();
        waitDialogGui.Visible = message != "";
        Fill(message, localizeMessage, parameters: null);
    }

    public override void Close()
    {
        if (_users > 0 && --_users == 0)
            base.Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        touch.Click += (_, _) => waitDialogGui.Visible = true;
    }
}
