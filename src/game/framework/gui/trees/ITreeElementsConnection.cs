namespace MapRoom.Framework;

/// <summary>A line between two elements in the colour of the parent's state. Everything is counted from 1.</summary>
public interface ITreeElementsConnection
{
    int parentLine { get; }
    int parentColumn { get; }
    int fromLine { get; }
    int fromColumn { get; }
    int toLine { get; }
    int toColumn { get; }
}
