namespace MapRoom.Framework;

/// <summary>Gives all windows their input back and ends the exception for the one control.</summary>
internal sealed class UnlockGuiEngineInput(DisplayGroup windows, IGuiControlsUnlock? uiControlUnlock) : BaseObject, IGuiControlsUnlock
{
    public void UnlockGuiInput()
    {
        windows.TakesInput = true;
        uiControlUnlock?.UnlockGuiInput();
    }
}
