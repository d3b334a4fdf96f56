namespace MapRoom.Framework;

/// <summary>Lines and columns are counted from 1.</summary>
public interface ITreeElementInfo
{
    int line { get; }
    int column { get; }
    TreeElementState state { get; }
}
