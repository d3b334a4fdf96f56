namespace MapRoom.Framework;

public sealed class TreeElementsConnection : BaseObject, ITreeElementsConnection
{
    public int parentLine { get; set; }
    public int parentColumn { get; set; }
    public int fromLine { get; set; }
    public int fromColumn { get; set; }
    public int toLine { get; set; }
    public int toColumn { get; set; }
}
