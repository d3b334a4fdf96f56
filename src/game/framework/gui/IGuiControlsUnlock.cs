namespace MapRoom.Framework;

/// <summary>Gives the windows their input back.</summary>
public interface IGuiControlsUnlock
{
    void UnlockGuiInput();
}
