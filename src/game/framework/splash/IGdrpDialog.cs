namespace MapRoom.Framework;

public delegate void GdrpDialogClosedDelegate();

/// <summary>The window that asks for the player's consent; there is no way to refuse.</summary>
public interface IGdrpDialog
{
    void Show(GdrpDialogClosedDelegate closedCallback);
}
