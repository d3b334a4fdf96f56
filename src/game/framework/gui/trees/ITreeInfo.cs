namespace MapRoom.Framework;

/// <summary>What a tree window shows.</summary>
public interface ITreeInfo<out TElement> where TElement : ITreeElementInfo
{
    IEnumerable<TElement> elementsInfo { get; }
    IEnumerable<ITreeElementsConnection> connections { get; }
}
