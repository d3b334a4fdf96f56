using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>Lets one control take input while the windows are locked, until it is unlocked.</summary>
internal sealed class RestoreControlInputState : BaseObject, IGuiControlsUnlock
{
    private readonly Widget _control;

    public RestoreControlInputState(Widget control)
    {
        _control = control;
        DisplayGroup.Free(control, true);
    }

    public void UnlockGuiInput() => DisplayGroup.Free(_control, false);
}
