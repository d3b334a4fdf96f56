namespace MapRoom.Economy;

public sealed class TechnologyInTreeInfo(IScienceTechnologyInfo technology) : BaseObject, ITechnologyInTreeInfo
{
    public int index => technology.index;

    public int line => technology.linePosition;

    public int column => technology.columnPosition;

    public TreeElementState state => technology.state;

    public string nameId => technology.nameId;

    public Sprite? icon => technology.icon;

    public int progress { get; } = technology.progress;
}
