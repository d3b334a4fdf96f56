namespace MapRoom.Framework;

public enum TreeElementState
{
    Unlocked = 0,
    Unlockable = 1,
    InProgress = 2,
    Locked = 3,
}
