namespace MapRoom.Engine.Gui;

/// <summary>What is done to a picture before it is kept.</summary>
[Flags]
public enum PictureChanges
{
    None = 0,
    Grey = 1,
    Mirrored = 2,
}
