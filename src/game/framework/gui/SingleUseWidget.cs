namespace MapRoom.Framework;

/// <summary>A window that is loaded for one answer and thrown away after it.</summary>
public abstract class SingleUseWidget : GuiWidget
{
    public override bool closesBelowOthers => true;

    public void Destroy()
    {
        Close();
        Dispose();
    }
}
